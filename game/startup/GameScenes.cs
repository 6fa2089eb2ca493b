/// <summary>The scenes of the game by their names.</summary>
public static class GameScenes
{
    public const string Start = "Start", Play = "PlayNew";

    /// <summary>Begins the game in a world, with its first scene.</summary>
    public static void Begin(World world)
    {
        world.Scenes.Define(Start, static () =>
        {
            StartUp.Run();
            new SceneObject(nameof(SaveWatch)).Add<SaveWatch>();
            new SceneObject("Canvas").Add<levelBtn>();
        });
        world.Scenes.Define(Play, PlayScene.Build);
        world.Scenes.Open(Start);
    }
}
