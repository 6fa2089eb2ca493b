namespace Zintaro.Qa;

/// <summary>Gives the season's pass some of what it collects.</summary>
public sealed class Test : DebugPanel
{
    protected override void Draw(IDebugGui gui)
    {
        if (gui.Button("Add item count"))
            ActivityData.Instance.seasonData.curItemCount += 20;
    }
}
