namespace Zintaro.Qa;

/// <summary>Shows the three cells into which a piece might fall: green where it can, red where not.</summary>
public sealed class FallPosCtrl : DebugPanel
{
    /// <summary>As an overlay it shows the cell to which the pointer last pointed.</summary>
    public bool FollowsPointer { get; set; }

    public Line colTextX { get; private set; } = new();
    public Line rowTextY { get; private set; } = new();
    public Line nextTextX { get; private set; } = new();
    public Line nextTextY { get; private set; } = new();
    public Line leftTextX { get; private set; } = new();
    public Line leftTextY { get; private set; } = new();
    public Line rightTextX { get; private set; } = new();
    public Line rightTextY { get; private set; } = new();

    public void UpdateText(int col, int row, MoveDesData.DesInfo data)
    {
        colTextX = new($"{col}");
        rowTextY = new($"{row}");
        (nextTextX, nextTextY) = Lines(data.next, data.nextVisible);
        (leftTextX, leftTextY) = Lines(data.leftSideMove, data.leftSideMoveVisible);
        (rightTextX, rightTextY) = Lines(data.rightSideMove, data.rightSideMoveVisible);

        static (Line, Line) Lines(Coordination cell, bool isOpen)
        {
            var tone = isOpen ? GuiTone.Good : GuiTone.Bad;
            return (new($"{cell.column}", tone), new($"{cell.row}", tone));
        }
    }

    protected override void OnStep()
    {
        if (!FollowsPointer || Loop is null || PlayNewSceneObjs.instance?.GameCamera is not { } camera)
            return;
        var place = camera.ToWorld(World.Input.Pointer.Position);
        var (col, row) = ((int)MathF.Round(place.X), (int)MathF.Round(place.Y));
        if (QvMapData.Instance.IsOnBoard(col, row))
            UpdateText(col, row, MoveDesData.Instance.GetDesInfo(col, row));
    }

    protected override void Draw(IDebugGui gui)
    {
        Row("Cell", colTextX, rowTextY);
        Row("Next", nextTextX, nextTextY);
        Row("Left", leftTextX, leftTextY);
        Row("Right", rightTextX, rightTextY);

        void Row(string name, Line x, Line y)
        {
            gui.Label(name);
            gui.Beside(at: 70);
            gui.Label(x.Text, x.Tone);
            gui.Beside(at: 100);
            gui.Label(y.Text, y.Tone);
        }
    }

    public sealed record Line(string Text = "", GuiTone Tone = GuiTone.Plain);
}
