namespace ZintaroTools;

/// <summary>Moves the camera of its object sideways, so that the board stands in the middle between the panels.</summary>
public sealed class BoardCentering : Component
{
    protected override void OnLateStep()
    {
        if (LevelTool.Instance?.curLevConfig is not { } level || Get<Camera>() is not { } camera)
            return;
        var offMiddle = (EditorLayout.Instance.BoardPixels.Center.X - camera.Screen.X / 2) / camera.PixelsPerUnit;
        Position = Position with { X = (level.col - 1) / 2f - offMiddle };
    }
}
