namespace Zintaro.Platform;

/// <summary>Plays one clip at a time, by name.</summary>
public sealed class ClipPlayer : Playback
{
    Action? _ended;

    /// <summary>The clip that plays when none is named.</summary>
    public string Clip { get; set; } = "";

    /// <summary>Whether <see cref="Clip"/> plays each time the object becomes active.</summary>
    public bool PlaysAtOnce { get; set; }

    public bool IsPlaying => IsAdvancing;

    /// <summary>Plays a clip from a part of its length, 0 being the start and 1 the end, and calls when it is over. A negative speed leads from the end to the start.</summary>
    /// <remarks>A missing clip is over in the next step, so that nobody waits for a picture that was never drawn.</remarks>
    public void Play(string? name = null, float from = 0, Action? ended = null)
    {
        Clip = name ?? Clip;
        _ended = ended;
        IsAdvancing = true;
        Begin(Clip, from);
    }

    public bool IsPlayingClip(string name) => IsPlaying && Clip == name;

    /// <summary>Ends the clip where it is, without its callback.</summary>
    public void Stop()
    {
        IsAdvancing = false;
        _ended = null;
    }

    /// <summary>Shows the object as it is at the start of the clip.</summary>
    public void Rewind() => Begin(Clip, 0);

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        if (PlaysAtOnce)
            Play();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        if (!Object.IsActive)
            Stop();
    }

    private protected override void OnAdvanced(bool ended)
    {
        if (!ended)
            return;
        IsAdvancing = false;
        var call = _ended;
        _ended = null;
        call?.Invoke();
    }
}
