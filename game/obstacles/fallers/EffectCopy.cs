namespace VoZurovaRevevo.Triple;

/// <summary>An effect that outlives the piece that shows it.</summary>
static class EffectCopy
{
    public static void Show(SceneObject? effect, Vector3 place, float seconds)
    {
        if (effect?.Copy() is not { } copy)
            return;
        copy.Position = place;
        copy.Active = true;
        GameManager.current?.After(seconds, copy.Destroy);
    }
}
