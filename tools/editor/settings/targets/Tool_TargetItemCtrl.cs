namespace ZintaroTools;

/// <summary>A row of <see cref="WinTargetCtrl"/>.</summary>
public sealed class Tool_TargetItemCtrl : Component
{
    public NumberInput countInput { get; } = new("Count", "How many the player must collect or clear");

    public GameEnum.TargetType targetType { get; set; }

    /// <summary>The place of its target in the list.</summary>
    public int index { get; set; }

    public string title { get; set; } = "";

    public string msg { get; set; } = "";

    public Sprite? image { get; set; }

    public int GetTargetCount() => countInput.Number ?? 0;

    public void OnModiy() => EventSystem.Instance.PushEvent(EventNames.EVENT_LEVELTOOL_DELTARGET, index);

    internal void Draw(IDebugGui gui)
    {
        using var row = gui.Group($"Target {index + 1}");
        gui.Picture(image, IDebugGui.LineHeight);
        gui.Beside();
        gui.Label($"{title} {msg}");
        countInput.Draw(gui);
        gui.Beside();
        if (gui.Button("Remove"))
            OnModiy();
        gui.Tip("Take this target out of the level");
    }
}
