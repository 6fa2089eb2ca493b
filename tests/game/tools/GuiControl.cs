namespace Zintaro.Tests;

/// <summary>A control or a text as a <see cref="GuiHand"/> saw it in one frame.</summary>
/// <param name="Within">The names of the panel or dialog and of the groups around it.</param>
sealed record GuiControl(string Label, string[] Within)
{
    /// <summary>False for texts and pictures.</summary>
    public bool Acts { get; init; } = true;

    /// <summary>False when it is disabled, or lies behind a dialog.</summary>
    public bool IsEnabled { get; set; }

    /// <summary>Selected, switched on or open.</summary>
    public bool IsOn { get; init; }

    /// <summary>What a field holds, or the badge of a picture button.</summary>
    public string? Text { get; init; }

    public Sprite? Picture { get; init; }

    public string Tip { get; set; } = "";

    /// <summary>A label is meant by the whole of it, by either side of "##", or by its Chinese or English half.</summary>
    public static bool Means(string name, string label) =>
        name == label || label.Split("##").Any(part => part == name || part.Split(IDebugGui.Between).Contains(name));

    /// <summary>"Slot 2/Count" is the control "Count" within the group, panel or dialog "Slot 2".</summary>
    public bool IsCalled(string path) => Means(path, Label)
        || path.Split('/') is [.. var around, var name] && Means(name, Label) && around.All(one => Within.Any(scope => Means(one, scope)));

    public override string ToString() => string.Join('/', Within.Append(Label));
}
