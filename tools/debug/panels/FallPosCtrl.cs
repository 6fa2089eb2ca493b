using Zintaro.Qa;

namespace ZintaroTools;

/// <summary>Shows the three cells into which a piece might fall: green where it can, red where not.</summary>
public sealed class FallPosCtrl : DebugPanel
{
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
        (colTextX, rowTextY) = (new($"{col}"), new($"{row}"));
        (nextTextX, nextTextY) = Lines(data.next, data.nextVisible);
        (leftTextX, leftTextY) = Lines(data.leftSideMove, data.leftSideMoveVisible);
        (rightTextX, rightTextY) = Lines(data.rightSideMove, data.rightSideMoveVisible);

        static (Line, Line) Lines(QvVector2Int cell, bool isOpen)
        {
            var tone = isOpen ? GuiTone.Good : GuiTone.Bad;
            return (new($"{cell.x}", tone), new($"{cell.y}", tone));
        }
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
