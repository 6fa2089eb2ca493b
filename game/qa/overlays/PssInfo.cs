namespace Zintaro.Qa;

/// <summary>A button at the top, a line about memory at the bottom. A press refreshes the line, a quick second one closes both.</summary>
public sealed class PssInfo : Component
{
    public const float Height = 34;

    const float Delay = 0.2f, DoublePress = 0.2f;

    public string pss { get; private set; } = "";

    public SceneObject btn { get; private set; } = null!;

    public float RefreshTime { get; private set; }

    public void ShowPss()
    {
        const int megabyte = 1 << 20, thousand = 1000;
        if (RefreshTime < 0)
            Show(false);
        pss = $"Memory.{CrossPlatform.getAvailMemory()}MB.{GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / megabyte}MB."
            + $"PSS.{CrossPlatform.getPSS() / thousand}MB.UsedMemory.{CrossPlatform.getTotalUsedMemory() / thousand}MB.";
        RefreshTime = -DoublePress;
    }

    protected override void OnWake() => btn = new SceneObject(nameof(btn), Object) { Active = false };

    protected override void OnStart() => After(Delay, () => Show(GameConfig.Instance.isQA));

    protected override void OnStep() => RefreshTime = RefreshTime > 1 ? 0 : RefreshTime + Clock.Step;

    protected override void OnGui(IDebugGui gui)
    {
        if (!btn.Active)
            return;
        using (gui.Area(nameof(PssInfo), 0, 0, gui.Width / 2, Height))
            if (gui.Button($"Memory##{nameof(ShowPss)}"))
                ShowPss();
        if (pss.Length == 0)
            return;
        using (gui.Panel(nameof(pss), new GuiBox(0, gui.Height - IDebugGui.LineHeight, gui.Width, IDebugGui.LineHeight)))
            gui.Label(pss);
    }

    void Show(bool shown) => Object.Active = btn.Active = shown;
}
