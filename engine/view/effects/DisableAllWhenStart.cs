namespace VoZurovaRevevo.Triple;

/// <summary>Puts other objects to sleep together with its own.</summary>
public sealed class DisableAllWhenStart : Component
{
    public IReadOnlyList<SceneObject> disableList { get; set; } = [];

    protected override void OnDisabled()
    {
        foreach (var other in disableList)
            other.Active = false;
    }
}
