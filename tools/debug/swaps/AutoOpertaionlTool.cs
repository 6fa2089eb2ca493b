namespace ZintaroTools;

/// <summary>Swaps for the designer in a test play: from a script, or at random until it is stopped.</summary>
public sealed class AutoOpertaionlTool : Component
{
    const int LastCell = 8, Width = 170;

    bool _stopFlag, _isUnfolded;

    /// <summary>The seconds after each move of the random player.</summary>
    public float moveIntervale { get; set; } = 0.5f;

    /// <summary>A random number from 0 to 99 that is no higher than this makes a hinted move; a higher one swaps any neighbours.</summary>
    public int visibleSwip { get; set; } = 60;

    public AutoOpertaionInfo[] operationArray { get; set; } = [new(3, 3, 4, 3, 0.5f), new(4, 4, 4, 5, 2), new(5, 3, 5, 4, 2)];

    /// <summary>The random player's last swap of neighbours.</summary>
    public AutoOpertaionInfo info { get; private set; } = new(0, 0, 0, 0);

    Rng Dice => World.Sparkle;

    public void StartListOperation() => StartRoutine(ProcessListOpertaion());

    /// <summary>Starts one more player.</summary>
    public void StartAutoOperation() => StartRoutine(ProcessAutoOpertaion());

    /// <summary>Folded away at the top until they are asked for: anywhere else they would hide cells or a boss's bar.</summary>
    protected override void OnGui(IDebugGui gui)
    {
        if (!TestCtrl.testing)
            return;
        var lines = _isUnfolded ? 4 : 1;
        using var area = gui.Area("Swaps", gui.Width - Width, y: 0, Width, lines * (IDebugGui.LineHeight + IDebugGui.Gap));
        _isUnfolded ^= gui.Button("Swaps", IDebugGui.Rest, look: _isUnfolded ? GuiLook.Selected : GuiLook.Plain);
        if (!_isUnfolded)
            return;
        if (gui.Button("Start auto operation.", IDebugGui.Rest))
            StartListOperation();
        if (gui.Button("自动测试 · Random", IDebugGui.Rest))
        {
            _stopFlag = false;
            StartAutoOperation();
        }

        _stopFlag |= gui.Button("停止测试 · Stop", IDebugGui.Rest);
    }

    static void Swap(AutoOpertaionInfo swap) =>
        GameManager.current?.AutoOperationSwip(swap.fromCol, swap.fromRow, swap.toCol, swap.toRow, swap.operationType);

    IEnumerator<Wait> ProcessListOpertaion()
    {
        foreach (var swap in operationArray)
        {
            yield return Wait.Seconds(swap.delayTime);
            Swap(swap);
        }
    }

    IEnumerator<Wait> ProcessAutoOpertaion()
    {
        while (!_stopFlag && TestCtrl.testing && GameManager.current is { level: not null } loop)
        {
            if (Dice.Range(0, 100) <= visibleSwip)
                SwipJewel(loop);
            else
                Swap(info = DrawNeighbours());
            yield return Wait.Seconds(moveIntervale);
            yield return Wait.Until(() => loop.IsLanded && !loop.level.HaveJewelCanFall());
        }
    }

    /// <summary>Never the last of several hints.</summary>
    void SwipJewel(GameManager loop)
    {
        var moves = loop.level.GetHintList();
        if (moves.Count > 0 && moves[Dice.Range(0, Math.Max(moves.Count - 1, 1))] is { length: > 0, jewels: { } pair } && loop.IsLanded)
            loop.SwipeJewels(pair[0]!, pair[1]!, glove: false);
    }

    /// <summary>Never from the last column or row.</summary>
    AutoOpertaionInfo DrawNeighbours()
    {
        var (col, row) = (Dice.Range(0, QvMapData.Instance.col - 1), Dice.Range(0, QvMapData.Instance.row - 1));
        return Dice.Range(0, 4) switch
        {
            0 => new(col, row, Math.Max(0, col - 1), row),
            1 => new(col, row, Math.Min(LastCell, col + 1), row),
            2 => new(col, row, col, Math.Min(LastCell, row + 1)),
            _ => new(col, row, col, Math.Max(0, row - 1)),
        };
    }
}
