using ZintaroTools;

namespace Zintaro.Tests;

/// <summary>Sits before the whole editor, without a window: paints with the mouse, presses keys, and answers message boxes.</summary>
sealed class Designer : IDisposable
{
    public const int Hole = 1, Crate = 140, Stone = 110, Boulder = 115, GhostWall = 320, JumpLine = 1101, Spawner = 133;

    readonly TestWorld _test;

    /// <summary>Starts the editor. The folder ends with the designer.</summary>
    public Designer(WorkFolder folder)
    {
        Folder = folder;
        _test = new TestWorld(dataFolder: folder.Data);
        World.Drawing.Screen = new Vector2(Workbench.EditorSize.Width, Workbench.EditorSize.Height);
        EditorScene.Prepare(World);
        EditorScene.Begin(World);
        Wait();
    }

    public WorkFolder Folder { get; }

    public World World => _test.World;

    public List<LogLine> Lines => _test.Lines;

    public LevelTool Tool => LevelTool.Instance!;

    public N_LevelConfig Level => Tool.curLevConfig!;

    public string Text => Level.GetJsonStr();

    /// <summary>What the message box says; null when none is open.</summary>
    public string? Message => MsgBoxManager.instance.Message;

    public void Wait()
    {
        World.Step();
        World.Step();
    }

    public void Raise(string command, params object?[] values)
    {
        if (values.Length == 0)
            EventSystem.Instance.PushEvent(command);
        else
            EventSystem.Instance.PushEvent(command, values);
        Wait();
    }

    /// <summary>Uses a control by its label.</summary>
    public void Press(string label)
    {
        GuiHand.Press(label);
        Wait();
    }

    /// <summary>Uses controls one after the other: "Easy=25;OK;!Slot" types, clicks, and clicks with the right button.</summary>
    public void Do(string acts)
    {
        foreach (var act in acts.Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            if (act.Split('=') is [var field, var text])
                GuiHand.Type(field, text);
            else
                GuiHand.Press(act.TrimStart('!'), act[0] == '!' ? GuiClick.Right : GuiClick.Left);
            Wait();
        }
    }

    /// <summary>Expects a message with these words in it, and confirms it.</summary>
    public void Confirm(string words)
    {
        Assert.Contains(words, Message);
        GuiHand.Press(Key.Enter);
        Wait();
    }

    /// <summary>Presses the keys one after the other, and lets go of them backward.</summary>
    public void Keys(params Key[] keys)
    {
        foreach (var key in keys)
            World.Input.Press(key);
        World.Step();
        foreach (var key in Enumerable.Reverse(keys))
        {
            World.Input.Release(key);
            World.Step();
        }
    }

    public void Control(Key key) => Keys(Key.LeftControl, key);

    /// <summary>Takes an element as the brush, and its layer as the edit layer.</summary>
    public void Take(int id)
    {
        Raise(EventNames.EVENT_LEVELTOOL_FILTER_ENABLE, N_ItemConfigs.Instance.GetItemConfig(id)!.dataType);
        Raise(EventNames.EVENT_LEVELTOOL_ITEMICONONCLICK, id);
    }

    public void Paint(int id, int col, int row)
    {
        Take(id);
        Click(col, row);
    }

    /// <summary>Drops the brush, and selects a cell in the edit layer.</summary>
    public void Select(int col, int row)
    {
        Click(col, row, button: 1);
        Click(col, row);
    }

    public void Click(int col, int row, int button = 0) => Drag((col, row), (col, row), button);

    public void Drag((int Col, int Row) from, (int Col, int Row) to, int button = 0)
    {
        MoveTo(from.Col, from.Row);
        World.Input.PressPointer(button);
        World.Step();
        MoveTo(to.Col, to.Row);
        World.Input.ReleasePointer(button);
        Wait();
    }

    public void MoveTo(int col, int row)
    {
        World.Input.MovePointer(World.Drawing.Camera.ToScreen(new Vector2(col, row)));
        World.Step();
    }

    /// <summary>The id of the element in a cell, or -1.</summary>
    public int At(int col, int row, itemDataType layer = itemDataType.middileJewel) => Level.GetItemConfigInGird(layer, col, row)?.id ?? -1;

    /// <summary>The cells that hold an element, as "1,1 1,2".</summary>
    public string CellsOf(int id) => string.Join(' ',
        from col in Enumerable.Range(0, Level.col)
        from row in Enumerable.Range(0, Level.row)
        where At(col, row, N_ItemConfigs.Instance.GetItemConfig(id)!.dataType) == id
        select $"{col},{row}");

    public void Dispose()
    {
        try
        {
            _test.Dispose();
        }
        finally
        {
            Folder.Dispose();
        }
    }
}
