namespace VoZurovaRevevo.Triple;

/// <summary>Asks the header to collect its object, when a clip of the object says so.</summary>
public class Qv_FlySelfCollect : Component, IHearClips
{
    /// <summary>How many targets one flight counts.</summary>
    public int FlyNumber { get; set; } = 1;

    public void FlySelfToHeader(int colorIndex, SceneObject? flyStartGo = null, float initialScale = 1) =>
        Ask(flyStartGo ?? Object, false, "Snake", FlyNumber, colorIndex, true, initialScale);

    public void FlyPenguinToHeader()
    {
        Ask(Object, false, "Penguin", FlyNumber);
        Release();
    }

    public void FlyToHeader(string collectName)
    {
        Ask(Object, false, collectName, FlyNumber);
        if (HoldsTurn(collectName))
            Release();
    }

    /// <summary>Whether such a target has held the turn since it came free. From the moment it flies, the flight does.</summary>
    protected virtual bool HoldsTurn(string collectName) => collectName is "Gem" or "fish";

    void IHearClips.OnClipCall(string name, string argument)
    {
        switch (name)
        {
            case nameof(FlyPenguinToHeader):
                FlyPenguinToHeader();
                break;
            case nameof(FlyToHeader):
                FlyToHeader(argument);
                break;
        }
    }

    static void Ask(params object?[] flight) => EventSystem.Instance.PushSynchronizationEvent(EventNames.UPDATE_TARGET_NUMBER_BYOBJECT, flight);

    /// <summary>The search for moves need not wait for it any more.</summary>
    static void Release() => EventSystem.Instance.PushSynchronizationEvent(EventNames.DELAY_NOMOVECHECK_THING_HAPPEN, -1);
}
