using Zintaro.Qa;

/// <content>The testers' page of the frame rate and the screen. A rate limits drawing; the game keeps its 60 steps.</content>
public sealed partial class UISettingsPopup
{
    const int UsualRate = 60, CustomRate = 45, NoLimit = -1;

    /// <summary>One choice. The last takes its rate from <see cref="FrameCustomText"/>.</summary>
    static readonly (string Control, string Label, int? Rate)[] FrameRates =
    [
        ("m_AutoAcceptToggle1", "30", 30),
        ("m_AutoAcceptToggle2", "60", UsualRate),
        ("m_AutoAcceptToggle3", "No limit", NoLimit),
        ("m_AutoAcceptToggle5", "Custom", null),
    ];

    /// <summary>The rate of the chosen row.</summary>
    int? _rate = UsualRate;

    public QaField FrameCustomText { get; } = new(nameof(FrameCustomText), "Custom rate");
    public QaField ScreenWText { get; } = new(nameof(ScreenWText), "Width");
    public QaField ScreenHText { get; } = new(nameof(ScreenHText), "Height");

    public void OnClick_SetFrameCustom()
    {
        if (ReadCustomRate() is not { } rate)
            return;
        ApplyRate(rate, Configure.string_frame_custom);
        if (_rate is not null)
            ChooseRate(null);
    }

    public void OnSetResolutionClick()
    {
        if ((ScreenWText.Whole(), ScreenHText.Whole()) is ({ } width, { } height))
            World.Device.Window.Resize((width, height), fullScreen: true);
    }

    void LeaveFullScreen()
    {
        var (window, picture) = (World.Device.Window, World.Drawing.Screen);
        window.Resize(((int)(picture.X / window.Scale), (int)(picture.Y / window.Scale)));
    }

    void LoadFrameRate()
    {
        var stored = PrefsWrap.GetInt(Configure.string_frameratemode, UsualRate);
        var isListed = Array.Exists(FrameRates, row => row.Rate == stored);
        if (!isListed)
            FrameCustomText.Show(stored);
        ChooseRate(isListed ? stored : null);
        ScreenWText.Show(World.Drawing.Screen.X);
        ScreenHText.Show(World.Drawing.Screen.Y);
    }

    void ChooseRate(int? listed)
    {
        if ((listed ?? ReadCustomRate()) is not { } rate)
            return;
        _rate = listed;
        ApplyRate(rate, Configure.string_frameratemode);
    }

    int? ReadCustomRate()
    {
        if (string.IsNullOrWhiteSpace(FrameCustomText.text))
            FrameCustomText.Show(CustomRate);
        return FrameCustomText.Whole();
    }

    void ApplyRate(int rate, string key)
    {
        World.Device.KeepScreenAwake();
        World.Device.Window.FrameLimit = Math.Max(rate, 0);
        Configure.instance.frame_number = rate;
        PrefsWrap.SetInt(key, rate);
    }

    void DrawFrames(IDebugGui gui)
    {
        const float step = 96;
        gui.Heading("Frames a second");
        foreach (var (i, (control, label, rate)) in FrameRates.Index())
        {
            if (i > 0)
                gui.Beside(i * step);
            var isOn = rate == _rate;
            if (gui.Toggle($"{label}##{control}", ref isOn) && (isOn || rate is null))
                ChooseRate(isOn ? rate : UsualRate);
        }

        FieldWithButton(gui, FrameCustomText, "Set rate", OnClick_SetFrameCustom);
        gui.Heading("Screen");
        TwoFields(gui, ScreenWText, ScreenHText);
        if (gui.Button("Set size", QaSecondColumn - IDebugGui.Gap))
            OnSetResolutionClick();
        gui.Beside();
        using (gui.Disabled(!World.Device.Window.IsFullScreen))
            Buttons(gui, ("Leave the full screen", LeaveFullScreen));
        gui.Heading("Switches");
        DrawSwitches(gui);
    }
}
