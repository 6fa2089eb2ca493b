using Zintaro.Qa;

namespace ZintaroTools;

/// <summary>Makes a sample arrow.</summary>
public sealed class ConveyorMaker : DebugPanel
{
    protected override void Draw(IDebugGui gui)
    {
        if (gui.Button("MAKECONVEYOR"))
            CreateRoadArrow.CreateRoadArrowGo([new(1, 1, 0), new(1, 2, 0), new(2, 2, 0)], w: 1);
    }
}
