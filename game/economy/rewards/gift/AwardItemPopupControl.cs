/// <summary>A notice on the map from which coins fly to the counter. It closes by itself.</summary>
public sealed class AwardItemPopupControl : Component
{
    const int Coins = 5;
    const float BetweenCoins = 0.1f;

    public float waitTime { get; set; } = 1;
    public float closeTime { get; set; } = 2;

    /// <summary>The picture from which the coins start.</summary>
    public SceneObject? CurObj { get; set; }

    public Popup? popup { get; set; }

    /// <summary>The map's top bar, while it is lifted over the dimming.</summary>
    public SceneObject? tops { get; private set; }

    /// <summary>True until it has been enabled once.</summary>
    public bool IsOpened { get; private set; } = true;

    protected override void OnStart() => StartRoutine(ShootCoins());

    protected override void OnEnabled()
    {
        if (IsOpened)
            StartRoutine(LiftTopBar());
        IsOpened = false;
    }

    protected override void OnDisabled()
    {
        if (World.Scenes.Find("MapBtnWin")?.GetAbove<Canvas>() is { } canvas)
            tops.Alive()?.SetParent(canvas.Object, keepWorldPlace: true);
    }

    IEnumerator<Wait> ShootCoins()
    {
        yield return Wait.Seconds(waitTime);
        for (var number = 0; number < Coins; number++)
        {
            if (MapScene.instance is { TopsGold: { } counter } map)
                map.StartRoutine(map.ShowShootingEffect(CurObj ?? Object, counter, CounterFlight.Coins, number));
            yield return Wait.Seconds(BetweenCoins);
        }

        yield return Wait.Seconds(closeTime);
        (popup ?? Get<Popup>())?.Close();
    }

    IEnumerator<Wait> LiftTopBar()
    {
        SceneObject? background;
        while ((background = World.Scenes.Find("PopupBackground")) is null)
            yield return Wait.Frame;
        tops = MapScene.instance?.Tops;
        tops?.SetParent(background, keepWorldPlace: true);
    }
}
