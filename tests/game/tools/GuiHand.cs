namespace Zintaro.Tests;

/// <summary>Stands for a tester before the controls of tools: reads all labels, and presses one button.</summary>
sealed class GuiHand(string? button) : IDebugGui
{
    static readonly GuiScope Scope = new(static () => { });

    readonly List<string> _seen = [];

    public float Width => 540;

    public float Height => 960;

    /// <summary>The labels and buttons of one frame, and each field with its text.</summary>
    public static List<string> Look() => Press(null);

    public static List<string> Press(string? button)
    {
        var hand = new GuiHand(button);
        World.Current.Scenes.Show(hand);
        Assert.True(button is null || hand._seen.Contains(button), $"There is no button {button}.");
        return hand._seen;
    }

    public void Label(string text) => _seen.Add(text);

    public bool Button(string label, float width, float height)
    {
        _seen.Add(label);
        return label == button;
    }

    public bool TextField(string label, ref string text, float width)
    {
        _seen.Add($"{label.Split("##")[^1]}={text}");
        return false;
    }

    public GuiScope Window(string title, float x, float y, float width, float height) => Scope;
    public GuiScope Window(string title, ref bool open, float width, float height) => Scope;
    public GuiScope Area(string name, float x, float y, float width, float height) => Scope;
    public GuiScope Scroll(string name, float width, float height) => Scope;
    public GuiScope Table(string name, params ReadOnlySpan<string> columns) => Scope;
    public void Cell() { }
    public void Beside() { }
    public bool Toggle(string label, ref bool on) => false;
    public bool NumberField(string label, ref int value, float width) => false;
    public bool Slider(string label, ref float value, float least, float most) => false;
    public bool Choice(string label, ref int chosen, IReadOnlyList<string> entries, float width) => false;
}
