namespace VoZurovaRevevo.Triple;

/// <summary>Switches the part of a windmill's burst that is seen only when it had a special piece's power.</summary>
public sealed class ShatterEffectOrbControl : Component
{
    public SceneObject? ShowWithPopwer { get; set; }

    public void SetShow(bool power) => ShowWithPopwer.Alive()?.Active = power;
}
