namespace VoZurovaRevevo.Triple;

/// <summary>Lets things fade that no rule needs any more. The turn does not wait for them.</summary>
public static class Leftovers
{
    const float FadeTime = 0.35f;

    /// <summary>Fades all that is seen of an object, and then destroys it.</summary>
    public static void FadeAway(SceneObject thing, float seconds = FadeTime)
    {
        if (thing.IsActive)
            thing.FadeTo(0, seconds).Then(thing.Destroy);
    }
}
