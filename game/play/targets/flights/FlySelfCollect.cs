using static VoZurovaRevevo.GameEnum;

/// <summary>Asks the header to collect the obstacle that it is on, when the obstacle or one of its clips says so.</summary>
public sealed class FlySelfCollect : Component, IHearClips
{
    /// <summary>How many of the target one flight counts.</summary>
    public int FlyNumber { get; set; } = 1;

    /// <summary>Sends off a piece of a snake.</summary>
    public void FlySelfToHeader(int colorIndex, SceneObject? flyStartGo = null, float initialScale = 1) =>
        Ask(flyStartGo ?? Object, false, nameof(TargetType.Snake), FlyNumber, colorIndex, true, initialScale);

    /// <inheritdoc cref="FlyToHeader"/>
    public void FlyPenguinToHeader()
    {
        Ask(Object, false, nameof(TargetType.Penguin), FlyNumber);
        Release();
    }

    /// <remarks>Penguins, gems, fish and cats have held the turn with "DELAY_NOMOVECHECK_THING_HAPPEN" since they came free. From here on the flight does.</remarks>
    public void FlyToHeader(string collectName)
    {
        Ask(Object, false, collectName, FlyNumber);
        if (collectName is nameof(TargetType.Gem) or nameof(TargetType.fish) or nameof(TargetType.CatBackpack))
            Release();
    }

    void IHearClips.OnClipCall(string name, string argument)
    {
        if (name == nameof(FlyPenguinToHeader))
            FlyPenguinToHeader();
        else if (name == nameof(FlyToHeader))
            FlyToHeader(argument);
    }

    static void Ask(params object?[] flight) => EventSystem.Instance.PushSynchronizationEvent(EventNames.UPDATE_TARGET_NUMBER_BYOBJECT, flight);

    static void Release() => EventSystem.Instance.PushSynchronizationEvent(EventNames.DELAY_NOMOVECHECK_THING_HAPPEN, -1);
}
