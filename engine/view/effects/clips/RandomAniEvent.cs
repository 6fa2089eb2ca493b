namespace VoZurovaRevevo.Triple;

/// <summary>Now and then leads its object to its second way of idling, when a clip asks for it.</summary>
public sealed class RandomAniEvent : Component, IHearClips
{
    /// <summary>How often that happens, in percent.</summary>
    public int randomNum { get; set; }

    public void SETRandomAnimatorTrigger()
    {
        // It is only seen, and so must not change what falls next.
        if (randomNum >= World.Sparkle.Range(0, 100))
            Get<StatePlayer>()?.SetTrigger("idle2");
    }

    void IHearClips.OnClipCall(string name, string argument)
    {
        if (name == nameof(SETRandomAnimatorTrigger))
            SETRandomAnimatorTrigger();
    }
}
