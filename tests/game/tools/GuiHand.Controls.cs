namespace Zintaro.Tests;

/// <content>One frame: notes each control, and answers for the one that is used.</content>
sealed partial class GuiHand : IDebugGui
{
    const float LetterWidth = 7;

    static readonly GuiScope Plain = new(static () => { });

    readonly List<string> _seen = [], _within = [];
    readonly List<GuiControl> _controls = [];
    int _target = -1, _disabled, _dialogs, _keyDialog;
    Act _act = new();
    Key _key;
    string? _dialog;
    bool _isInDialog;

    public float Width => World.Current.Drawing.Screen.X;
    public float Height => World.Current.Drawing.Screen.Y;
    public float Room => 300;
    public bool IsHovered => _target >= 0 && _target == _controls.Count - 1;
    public bool IsEntered => IsHovered && _act.Enters;

    GuiClick Click => IsHovered ? _act.Click : GuiClick.None;
    string? Typed => IsHovered ? _act.Text : null;

    public bool IsPressed(Key key) => key == _key && _isInDialog && _dialogs == _keyDialog;
    public GuiScope Window(string title, float x, float y, float width, float height, bool folded) => Group(title);
    public GuiScope Area(string name, float x, float y, float width, float height) => Group(name);
    public GuiScope Panel(string name, GuiBox place) => Group(name);
    public GuiScope Scroll(string name, float height) => Group(name);
    public GuiScope Form(float labelWidth) => Plain;
    public GuiScope Twigs() => Plain;
    public void Beside(float at) { }
    public void BesideIfRoom(float width) { }
    public void Space(float height) { }
    public void Rule() { }
    public float Measure(string text) => text.Length * LetterWidth;
    public void Heading(string text) => Label(text, GuiTone.Plain);
    public void Label(string text, GuiTone tone) => Note(New(text) with { Acts = false });
    public void Wrapped(string text, GuiTone tone) => Label(text, tone);
    public void Progress(float share, string text) => Label(text, GuiTone.Plain);
    public void Tip(string text, string shortcut) => _controls[^1].Tip = $"{text} {shortcut}".Trim();
    public void Picture(Sprite? picture, float size) => Note(New(picture?.Name ?? "") with { Acts = false, Picture = picture });

    public GuiScope Group(string name)
    {
        _within.Add(name);
        return new GuiScope(() => _within.RemoveAt(_within.Count - 1));
    }

    public GuiScope Dialog(string title, float width)
    {
        _controls.ForEach(behind => behind.IsEnabled = false);
        _dialog = title;
        _isInDialog = true;
        _dialogs++;
        _seen.Add(title);
        var group = Group(title);
        return new GuiScope(() =>
        {
            _isInDialog = false;
            group.Dispose();
        });
    }

    public GuiScope Disabled(bool disabled)
    {
        _disabled += disabled ? 1 : 0;
        return disabled ? new GuiScope(() => _disabled--) : Plain;
    }

    public bool Button(string label, float width, float height, GuiLook look, Sprite? icon) =>
        Row(label, look == GuiLook.Selected, icon, height) == GuiClick.Left;

    public GuiClick PictureButton(string label, Sprite? picture, float size, bool selected, string badge) =>
        Note(New(label) with { IsOn = selected, Picture = picture, Text = badge });

    public GuiClick Row(string label, bool selected, Sprite? picture, float height) =>
        Note(New(label) with { IsOn = selected, Picture = picture });

    public bool Branch(string label, ref bool open, Sprite? picture) => Toggle(label, ref open);

    public bool Tabs(string name, ref int chosen, IReadOnlyList<string> labels)
    {
        var before = chosen;
        using (Group(name))
            for (var i = 0; i < labels.Count; i++)
                chosen = Row(labels[i], i == before, null, 0) == GuiClick.Left ? i : chosen;
        return chosen != before;
    }

    public bool Toggle(string label, ref bool on)
    {
        var isClicked = Row(label, on, null, 0) == GuiClick.Left;
        on ^= isClicked;
        return isClicked;
    }

    public bool TextField(string label, ref string text, float width)
    {
        var before = text;
        Note(New(label) with { Text = text }, $"{label.Split("##")[^1]}={text}");
        text = Typed ?? text;
        return text != before;
    }

    /// <summary>Its arrows are called "Label more" and "Label less".</summary>
    public bool StepField(string label, ref string text, GuiSteps steps, float width)
    {
        var before = text;
        text = steps.After(text, Arrow("more") - Arrow("less"));
        TextField(label, ref text, width);
        return text != before;

        int Arrow(string word) => Note(New($"##{label} {word}")) == GuiClick.Left ? 1 : 0;
    }

    public bool NumberField(string label, ref int value) => Field(label, ref value, $"{value}", int.Parse);

    bool Field<T>(string label, ref T value, string text, Func<string, T> read)
    {
        if (!TextField(label, ref text, 0))
            return false;
        value = read(text);
        return true;
    }

    GuiControl New(string label) => new(label, [.. _within]) { IsEnabled = _disabled == 0 && (_dialog is null || _isInDialog) };

    GuiClick Note(GuiControl control, string? line = null)
    {
        _controls.Add(control);
        _seen.Add(line ?? control.Label);
        return Click;
    }
}
