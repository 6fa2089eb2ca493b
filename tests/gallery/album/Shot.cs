namespace Zintaro.Gallery;

/// <summary>One moment of a scene of the gallery.</summary>
/// <param name="Words">The scene's name and its options, as on the command line.</param>
/// <param name="After">Seconds after which its opening motion is over.</param>
/// <param name="OnMap">The scene is a window alone, and gets the map behind it.</param>
sealed record Shot(string Words, double After = Shot.Opened, bool OnMap = false)
{
    const double Opened = 2, MapStart = 0.5;

    /// <summary>Starts the game in a new world, and runs it up to this moment.</summary>
    public void Stage(World world, string language)
    {
        var words = Words.Split(' ');
        world.Set(new Options(words));
        PrefsWrap.SetLanguage(language);
        StartUp.Run();
        Pupil.KnowsAll();
        var build = GalleryScenes.All[words[0]];
        world.Scenes.Define(Words, OnMap ? QuietMap : () => build(world));
        world.Scenes.Open(Words);
        if (OnMap)
        {
            world.Run(MapStart);
            build(world);
        }

        world.Run(After);
    }

    /// <summary>Without the windows that greet a player.</summary>
    static void QuietMap()
    {
        GameGlobalData.Instance.isFirstEnterMapScene = false;
        Lives.Map(lives: 4);
    }
}
