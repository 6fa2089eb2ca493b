namespace VoZurovaRevevo.Triple;

/// <content>Draws what lies around and below the pieces, where there is a scene to see it in.</content>
public sealed partial class GameManager
{
    readonly LevelBackgroundDisplay _levBackgroundDisplay = new();

    /// <summary>Draws the paths of snails and squirrels.</summary>
    public JumperLineDisplay jumpLineDisplay { get; } = new();

    /// <summary>Fits the camera to the level, which then waits beside the board.</summary>
    public void UpdateCameraSize() =>
        PlayNewSceneObjs.instance?.displaySize?.Show(level.levConfig!, level.MulDisplay, Board.isShowBannerInLevel);

    /// <summary>Makes room for a banner below the board.</summary>
    public void UpdateCameraShowBanner() =>
        PlayNewSceneObjs.instance?.displaySize?.Show(level.levConfig!, level.MulDisplay, hasBanner: true, keepX: true);

    public void LevelClearedMessageObjClose()
    {
        if (PlayNewSceneObjs.instance?.LevelClearedMessageObj is { } message)
            message.Active = false;
    }

    void DrawBackground()
    {
        if (PlayNewSceneObjs.instance is null)
            return;
        _levBackgroundDisplay.CreateBackGround(level.levData, inEditor: false);
        level.levData.DrawConveyor();
    }

    void DrawJumpLines()
    {
        if (PlayNewSceneObjs.instance is not null)
            jumpLineDisplay.Display(level.levData.jumpLines);
    }
}
