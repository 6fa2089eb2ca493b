namespace VoZurovaRevevo.Triple;

/// <summary>Destroys its object when a clip asks for it.</summary>
public sealed class EffectDestroy : Component, IHearClips
{
    public void DestorySelf() => Object.Destroy();

    void IHearClips.OnClipCall(string name, string argument)
    {
        if (name == nameof(DestorySelf))
            DestorySelf();
    }
}
