namespace ZintaroTools;

/// <content>The dialog's controls and its help.</content>
public sealed partial class AI_UIControl
{
    const string Help = """
        Test run
        The game plays the range by itself, from the map,
        and adds a row for each level to levelLoop.txt.
        It overwrites the progress of this profile.
        It starts with the saved values: save first.

        Priorities
        They order the hints, and with them the moves of
        the test run. A kind with 1 or 5 comes first, a
        kind with 6 last, all others between them in
        random order. A square always has 7.
        "Beside a special" is only stored.

        Search values and thresholds
        They are only stored; nothing reads them.

        A text that is no whole number counts as the
        default.
        """;

    [Template(Configure.AiUi)]
    static void Furnish(SceneObject dialog)
    {
        var help = new SceneObject(nameof(HelpWin)) { Active = false };
        help.SetParent(dialog, keepWorldPlace: false);
        dialog.Add<AI_UIControl>().HelpWin = help;
    }

    protected override void OnGui(IDebugGui gui)
    {
        using (gui.Window("Automatic player", x: 10, y: 10))
        {
            Group(gui, "Test run", LevelFields, Save_LevelBase);
            Group(gui, "Priorities", MatchTypeTextList, Save_MatchType);
            Group(gui, "Search values", MatchTypeFindText, Save_MatchTypeFind);
            Group(gui, "Thresholds", Threshold, Save_Threshold);
            gui.Label("");
            Button(gui, "Start", StartTest);
            if (BuildSettings.Instance.QaMail is not null)
                ButtonBeside(gui, "Mail the log", GetTestData);
            ButtonBeside(gui, "Help", Help_Win_Show);
            ButtonBeside(gui, "Close", Close_Win);
        }

        if (!HelpWin.Active)
            return;
        using (gui.Window("Help", x: 40, y: 120))
        {
            gui.Label(Help);
            Button(gui, "Close##help", Help_Win_Hide);
        }
    }

    static void Group(IDebugGui gui, string title, SettingField[] fields, Action save)
    {
        const float labelWidth = 220;
        using var form = gui.Form(labelWidth);
        gui.Heading(title);
        gui.Beside(labelWidth);
        Button(gui, $"Save##{title}", save);
        foreach (var input in fields)
            input.Show(gui);
    }

    static void ButtonBeside(IDebugGui gui, string label, Action click)
    {
        gui.Beside();
        Button(gui, label, click);
    }

    static void Button(IDebugGui gui, string label, Action click)
    {
        if (gui.Button(label))
            click();
    }
}
