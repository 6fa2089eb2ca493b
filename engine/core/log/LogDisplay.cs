namespace VoZurovaRevevo.Core;

/// <summary>Shows testers the last lines of the log in the right half of the window. Its buttons stand above a level's header.</summary>
public sealed class LogDisplay : Component
{
    const int LastLines = 100;
    const float SwitchWidth = 80, ButtonsWidth = 196, ButtonsHeight = 34, ListTop = 150;

    /// <summary>Whether the lines are shown, and not only the buttons.</summary>
    public bool show { get; set; }

    protected override void OnGui(IDebugGui gui)
    {
        using (gui.Area(nameof(LogDisplay), gui.Width - ButtonsWidth, 0, ButtonsWidth, ButtonsHeight))
        {
            show ^= gui.Button(show ? "DISABLE" : "ENABLE", SwitchWidth);
            gui.Beside();
            if (gui.Button("SaveToFile", IDebugGui.Rest))
                LogUtil.Instance.SaveToFile("log");
        }

        if (!show)
            return;
        var half = MathF.Floor(gui.Width / 2);
        using var list = gui.Window("Log", half, ListTop, half, gui.Height - ListTop - ButtonsHeight);
        foreach (var line in LogUtil.Instance.logs.TakeLast(LastLines))
            gui.Wrapped(DebugWrap.Plain(line));
    }
}
