namespace VoZurovaRevevo.Triple;

/// <summary>The fixed objects of the scene in which levels are played. Without a window there may be none.</summary>
public sealed class PlayNewSceneObjs : Component
{
    public static PlayNewSceneObjs? instance => World.Current.Scenes.Find(nameof(PlayNewSceneObjs))?.Get<PlayNewSceneObjs>();

    public Camera? GameCamera { get; set; }
    public SceneObject? HeaderMovesObj { get; set; }
    public SceneObject? HeaderTimerObj { get; set; }
    public SceneObject? HintHandObj { get; set; }

    /// <summary>Tells that the level is won.</summary>
    public SceneObject? LevelClearedMessageObj { get; set; }

    /// <summary>Tells that the board is mixed because no move is left.</summary>
    public SceneObject? noPossibleMoves { get; set; }

    /// <summary>Ends the play of a won level when it is touched.</summary>
    public SceneObject? quickEnd { get; set; }

    public DisplaySize? displaySize { get; set; }
}
