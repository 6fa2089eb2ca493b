namespace ZintaroTools;

/// <summary>Follows the editor into a level that is tried out: shows the debug tools there, and the way back.</summary>
public sealed class TestCtrl : Component
{
    /// <summary>In seconds, between two looks for the play scene.</summary>
    const int LookEvery = 1;

    public static TestCtrl? instance => World.Current.Find<TestCtrl>().Alive();

    /// <summary>Whether a level of the editor is being tried out.</summary>
    public static bool testing
    {
        get => World.Current.Get<Trial>().IsRunning;
        set
        {
            World.Current.Get<Trial>().IsRunning = value;
            Transition.WayOut = value ? static () => instance?.GoBack() : null;
            if (value && instance is { } overlay)
                overlay.StartRoutine(overlay.EnableGameTool());
        }
    }

    /// <summary>The level that was tried out last, which the editor shows again; -1 before the first.</summary>
    public static int curId
    {
        get => World.Current.Get<Trial>().Level;
        set => World.Current.Get<Trial>().Level = value;
    }

    /// <summary>Each editor scene brings its own, and the one before may still be there.</summary>
    protected override void OnWake()
    {
        instance?.Object.Destroy();
        World.Set(this);
    }

    protected override void OnStart() => Object.Survives = true;

    protected override void OnSceneLoaded(string scene)
    {
        if (!testing || scene != GameScenes.Play)
            return;
        new SceneObject(nameof(AutoOpertaionlTool)).Add<AutoOpertaionlTool>();
        // Another try has a header of its own.
        StartRoutine(EnableGameTool());
    }

    protected override void OnGui(IDebugGui gui)
    {
        if (!testing)
            return;
        // A change of scene that has begun would lead out of the editor again, with no way back.
        using var waiting = gui.Disabled(Transition.IsUnderWay);
        // In the corner, where it hides no number of the header.
        using var area = gui.Area(nameof(TestCtrl), x: 0, y: 0, width: (int)gui.Width / 2, height: 2 * IDebugGui.LineHeight);
        if (gui.Button("返回 · Back", look: GuiLook.Selected))
            GoBack();
        gui.Tip("Leave the level, and return to the editor");
    }

    IEnumerator<Wait> EnableGameTool()
    {
        do
            yield return Wait.Seconds(LookEvery);
        while (World.Scenes.Current != GameScenes.Play);

        Header.current?.ShowDebugTools();
    }

    void GoBack()
    {
        testing = false;
        Workbench.Instance.ReturnToEditor();
        Object.Destroy();
    }

    sealed class Trial
    {
        public bool IsRunning { get; set; }

        public int Level { get; set; } = -1;
    }
}
