using Zintaro.Qa;

/// <content>The testers' panel and its five pages. In a player's build <see cref="SetInit"/> never runs.</content>
public sealed partial class UISettingsPopup
{
    const float QaWidth = 440, QaHeight = 450, QaMargin = 8, QaLabelWidth = 108, QaSecondColumn = 210;

    (string Label, Action Click, SceneObject Page, Action<IDebugGui> Draw)[] _pages = [];

    public SceneObject CommonObj => _pages[0].Page;
    public SceneObject FpsObj => _pages[1].Page;
    public SceneObject LevelObj => _pages[2].Page;
    public SceneObject JewelObj => _pages[3].Page;
    public SceneObject ABTestObj => _pages[4].Page;

    /// <summary>Shows one page, counted from 1.</summary>
    public void SetSceneObjectShow(int n)
    {
        for (var i = 0; i < _pages.Length; i++)
            _pages[i].Page.Active = i == n - 1;
    }

    /// <summary>A second press closes the panel.</summary>
    public void OnCommonClick()
    {
        if (CommonObj.Active)
            GM_WIN.Active = false;
        SetSceneObjectShow(1);
    }

    public void OnFpsClick() => SetSceneObjectShow(2);

    public void OnLevelClick() => SetSceneObjectShow(3);

    public void OnJewelClick() => SetSceneObjectShow(4);

    public void OnABTestClick()
    {
        SetSceneObjectShow(5);
        ShowOverrides();
    }

    void SetInit()
    {
        _pages =
        [
            ("Common", OnCommonClick, new(nameof(CommonObj), GM_WIN), DrawCommon),
            ("Frames", OnFpsClick, new(nameof(FpsObj), GM_WIN), DrawFrames),
            ("Levels", OnLevelClick, new(nameof(LevelObj), GM_WIN), DrawLevels),
            ("Fall", OnJewelClick, new(nameof(JewelObj), GM_WIN), DrawFall),
            ("A/B", OnABTestClick, new(nameof(ABTestObj), GM_WIN), DrawVariants),
        ];
        GM_WIN.Add(new QaWindow(this));
        GM_WIN.Active = true;
        SetSceneObjectShow(1);
        LoadFrameRate();
        LoadSwitches();
        LoadFall();
    }

    void DrawPanel(IDebugGui gui)
    {
        var width = Math.Min(QaWidth, gui.Width - 2 * QaMargin);
        // Over the pause of a level it would hide what that asks.
        using var window = gui.Window("QA", QaMargin, PssInfo.Height + QaMargin, width, Math.Min(QaHeight, gui.Height / 2), folded: GameManager.current is not null);
        var tab = MathF.Floor((gui.Room + IDebugGui.Gap) / _pages.Length - IDebugGui.Gap);
        foreach (var (label, click, page, _) in _pages)
        {
            if (page != CommonObj)
                gui.Beside();
            if (gui.Button(label, tab, look: page.Active ? GuiLook.Selected : GuiLook.Plain))
                click();
        }

        gui.Rule();
        using var scroll = gui.Scroll("page");
        using var form = gui.Form(QaLabelWidth);
        Array.Find(_pages, static one => one.Page.Active).Draw(gui);
    }

    /// <summary>A line of buttons of one width.</summary>
    static void Buttons(IDebugGui gui, params ReadOnlySpan<(string Label, Action Click)> buttons)
    {
        var width = MathF.Floor((gui.Room + IDebugGui.Gap) / buttons.Length - IDebugGui.Gap);
        for (var i = 0; i < buttons.Length; i++)
        {
            if (i > 0)
                gui.Beside();
            if (gui.Button(buttons[i].Label, i == buttons.Length - 1 ? IDebugGui.Rest : width))
                buttons[i].Click();
        }
    }

    static void TwoFields(IDebugGui gui, QaField left, QaField right)
    {
        left.Draw(gui);
        gui.Beside(QaSecondColumn);
        right.Draw(gui);
    }

    static void FieldWithButton(IDebugGui gui, QaField field, string label, Action click)
    {
        field.Draw(gui);
        gui.Beside();
        if (gui.Button(label))
            click();
    }

    /// <summary>Within the pause window the settings are no window of their own.</summary>
    void CloseForTester()
    {
        if (CurPopup.Enabled)
            CurPopup.Close();
        else
            Object.Destroy();
    }

    /// <summary>A component of its own: the first one that has controls loads their library, which players never need.</summary>
    sealed class QaWindow(UISettingsPopup settings) : Component
    {
        protected override void OnGui(IDebugGui gui) => settings.DrawPanel(gui);
    }
}
