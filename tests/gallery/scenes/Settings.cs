namespace Zintaro.Gallery;

/// <summary>The start of the game, a change of scene, and the settings window.</summary>
static class Settings
{
    [GalleryScene("start")]
    static void Start(World world) => GameScenes.Begin(world);

    [GalleryScene("map")]
    static void Map(World world) => MapScene.Build();

    /// <summary>From the map into a level, after a second.</summary>
    [GalleryScene("transition")]
    static void Change(World world)
    {
        Map(world);
        MapScene.instance!.After(1, static () => Transition.LoadLevel(GameScenes.Play));
    }

    [GalleryScene("settings")]
    static void OnMap(World world)
    {
        foreach (var type in TripleGameData.BoosterUnlockLevels.Keys)
            TripleGameData.Instance.SetPropsCount(type, 3 * (int)type + 1);
        Lives.Map(lives: 5).SystemButtonClick();
    }

    /// <summary>With a booster's description.</summary>
    [GalleryScene("settings-tip")]
    static void Tip(World world)
    {
        OnMap(world);
        var window = world.Scenes.FindAny<UISettingsPopup>()!;
        window.After(0.4f, () => window.Object.GetAllBelow<PropsIcon>()[(int)GameEnum.propsType.reset].OnButtonClick3());
    }

    /// <summary>With the buttons that are hidden while they lead nowhere.</summary>
    [GalleryScene("settings-all")]
    static void Whole(World world)
    {
        OnMap(world);
        var window = world.Scenes.FindAny<UISettingsPopup>()!;
        foreach (var part in window.Object.GetAllBelow<Arrangement>(alsoSleeping: true))
            part.Object.Active = true;
        foreach (var button in window.Object.GetAllBelow<Touchable>(alsoSleeping: true))
            button.Object.Active = true;
    }
}
