namespace ZintaroTools;

/// <summary>What happens at the ends of a way that pieces fall along. Both flags are extra values of the cell.</summary>
public sealed class GravityViewCtrl : ElementPanel
{
    bool showToogle = true, dragonToogle = true;

    public bool drop { get; private set; } = true;

    public bool dragonEnd { get; private set; } = true;

    public override void SetInfo(N_ItemConfig config, List<int> values, int col, int row)
    {
        SetInfo(config, col, row);
        drop = true;
        if (values is [var first, var second, ..])
            SetValue(first, second);
        UpdateCtrl();
    }

    public void SetValue(int first, int second)
    {
        if (first >= 0)
            drop = ExValueUtil.GRAVITY_DROP.Get(first) == 1;
        dragonEnd = second < 0 || ExValueUtil.GRAVITY_DROP.Get(second) == 1;
    }

    public void UpdateCtrl()
    {
        showToogle = drop;
        dragonToogle = dragonEnd;
    }

    public void ChangeExValue()
    {
        SendExValue(1, (int)ExValueUtil.GRAVITY_DROP.Set(drop ? 1 : 0));
        SendExValue(2, (int)ExValueUtil.GRAVITY_DROP.Set(dragonEnd ? 1 : 0));
    }

    protected override void DrawSettings(IDebugGui gui)
    {
        var isChanged = gui.Toggle("New pieces come in", ref showToogle);
        gui.Tip("Counts where a way begins in this cell");
        isChanged |= gui.Toggle("Eggs leave the board", ref dragonToogle);
        gui.Tip("Counts where a way ends in this cell");
        Explain(gui, "Pieces fall along the arrows. The first setting counts where such a way begins, the second where it ends.");
        if (!isChanged)
            return;
        drop = showToogle;
        dragonEnd = dragonToogle;
        ChangeExValue();
    }
}
