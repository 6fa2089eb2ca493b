namespace VoZurovaRevevo.Triple;

/// <summary>Plays the clip of its object once, when the object first appears.</summary>
public sealed class AnimationPlay : Component
{
    protected override void OnStart() => Get<ClipPlayer>()?.Play();
}
