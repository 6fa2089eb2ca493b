/// <content>The testers' switches.</content>
public sealed partial class UISettingsPopup
{
    QaSwitch[] Switches => field ??=
    [
        Stored("m_AutoAcceptToggle4", "Power saving", Configure.string_powersavingmode),
        Stored("m_AutoAcceptToggle6", "Log each level", Configure.string_selfrunlevel, static on => Configure.instance.selfrunlevel = on),
        new("toggle_fillMode", "Fill mode", static () => Player.findFallPosMode == 1, static on => Player.findFallPosMode = on ? 1 : 0),
        Stored("toggle_debugtool", "Tool bar in levels", Configure.string_debugtool, static _ => Header.current?.FollowDebugSwitch()),
        Stored("toggle_repeatlevel", "Repeat the level", Configure.string_repeatlevel),
        Stored("toggle_show_dec", "Show help after failures", Configure.string_show_decinfo),
        Stored("toggle_show_fuuu", "Show help within a level", Configure.string_show_fuuuinfo),
        Stored("DropContinuityToggle", "Continuous fall", Configure.string_drop_continuity, EleMoveParams.Setdrop_continuity),
    ];

    static QaSwitch Stored(string control, string label, string key, Action<bool>? then = null) =>
        new(control, label, () => PrefsWrap.GetInt(key) == 1, on =>
        {
            PrefsWrap.SetInt(key, on ? 1 : 0);
            then?.Invoke(on);
        });

    /// <summary>Only those that are on act: opening the panel stores no 0 for a switch that was never set.</summary>
    void LoadSwitches()
    {
        Configure.instance.selfrunlevel = false;
        foreach (var row in Switches.Where(static row => row.IsOn()))
            row.Changed(true);
    }

    void DrawSwitches(IDebugGui gui)
    {
        foreach (var (i, row) in Switches.Index())
        {
            if (i % 2 == 1)
                gui.Beside(QaSecondColumn);
            var isOn = row.IsOn();
            if (gui.Toggle($"{row.Label}##{row.Control}", ref isOn))
                row.Changed(isOn);
        }
    }

    sealed record QaSwitch(string Control, string Label, Func<bool> IsOn, Action<bool> Changed);
}
