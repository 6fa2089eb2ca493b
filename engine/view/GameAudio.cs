namespace VoZurovaRevevo.Triple;

/// <summary>Plays the sounds of the board.</summary>
public sealed class GameAudio : Component
{
    /// <summary>The one of the open scene, if it has one.</summary>
    public static GameAudio? instance => World.Current.Find<GameAudio>().Alive();

    public void PlayAudio(string audioKey, bool repeat = false, bool solo = false, bool loop = false) => World.Sounds.Play(audioKey, loop: loop);

    protected override void OnWake() => World.Set(this);
}
