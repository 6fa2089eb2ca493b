namespace VoZurovaRevevo.Triple;

/// <summary>The fixed objects of the scene in which levels are played. Without a window there may be none.</summary>
public sealed partial class PlayNewSceneObjs : Component
{
    public static PlayNewSceneObjs? instance => World.Current.Scenes.Find(nameof(PlayNewSceneObjs))?.Get<PlayNewSceneObjs>();

    /// <summary>Looks at the board.</summary>
    public Camera? GameCamera { get; set; }

    public SceneObject? GameHeaderObj { get; set; }
    public SceneObject? HeaderMovesObj { get; set; }
    public SceneObject? HeaderTimerObj { get; set; }
    public SceneObject? HintHandObj { get; set; }

    /// <summary>Tells that the level is won.</summary>
    public SceneObject? LevelClearedMessageObj { get; set; }

    /// <summary>Tells that the board is mixed because no move is left.</summary>
    public SceneObject? noPossibleMoves { get; set; }

    /// <summary>Warns of the last moves.</summary>
    public SceneObject? moveNotEnough { get; set; }

    /// <summary>Ends the play of a won level when it is touched.</summary>
    public SceneObject? quickEnd { get; set; }

    public SceneObject? levelEndDlg { get; set; }

    /// <summary>Fits the camera to the board.</summary>
    public DisplaySize? displaySize { get; set; }

    /// <summary>Holds whatever lies above the board.</summary>
    public Canvas? mainCanvs { get; set; }
}
