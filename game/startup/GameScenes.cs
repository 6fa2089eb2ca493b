/// <summary>The scenes of the game by their names.</summary>
public static class GameScenes
{
    public const string Start = "Start", Play = "PlayNew", Map = "LevelMap", FirstChapter = "LevelMap 1";

    /// <summary>Begins the game in a world, with its first scene.</summary>
    public static void Begin(World world)
    {
        world.Scenes.Define(Start, static () =>
        {
            StartUp.Run();
            new SceneObject(nameof(SaveWatch)).Add<SaveWatch>();
            new SceneObject("Canvas").Add<levelBtn>();
        });
        world.Scenes.Open(Start);
    }

    /// <summary>Names the scenes that a <see cref="Transition"/> leads to. The chapters stand in a table, so the tables are read first.</summary>
    internal static void Define()
    {
        var scenes = World.Current.Scenes;
        scenes.Define(Play, PlayScene.Build);
        foreach (var map in ConfigManager.Instance.backgroundConfMan.LevelMapNameList.OfType<string>().Append(Map).Append(FirstChapter))
            scenes.Define(map, MapScene.Build);
    }
}
