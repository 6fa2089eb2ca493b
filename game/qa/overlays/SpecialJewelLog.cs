namespace Zintaro.Qa;

/// <summary>Lists how many special pieces of each kind are on the board.</summary>
public sealed class SpecialJewelLog : DebugPanel
{
    protected override void Draw(IDebugGui gui) => gui.Wrapped(ItemStatistics.PrintSpecialJewelDict());
}
