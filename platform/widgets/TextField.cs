using System.Globalization;
using System.Numerics;

namespace Zintaro.Platform;

/// <summary>A line of text that the player writes.</summary>
public sealed class TextField : Touchable, ISettles
{
    /// <summary>Seconds in which the mark between the letters is seen, and then is not.</summary>
    const float BlinkTime = 0.5f;

    const float CaretWidth = 4;

    Label _label = null!;
    Label _hint = null!;
    ClipArea _clip = null!;
    double _lastChange;
    float _scrolled;

    /// <summary>Every change by the player.</summary>
    public event Action<string>? Changed;

    /// <summary>The player is done: pressed Enter or went elsewhere.</summary>
    public event Action<string>? Finished;

    public string Text
    {
        get;
        set
        {
            field = value ?? "";
            Caret = field.Length;
        }
    } = "";

    /// <summary>What is shown while there is no text.</summary>
    public string Hint { get; set; } = "";

    /// <summary>The most characters that the text can have.</summary>
    public int Longest { get; set; } = int.MaxValue;

    /// <summary>Which typed characters are taken; all of them when none is given.</summary>
    public Func<char, bool>? Takes { get; set; }

    public float Size { get; set; } = 44;

    public Lettering Lettering { get; set; } = new();

    /// <summary>The room between the frame and the text, left and right.</summary>
    public float Margin { get; set; } = 36;

    /// <summary>The character before which the next one goes.</summary>
    public int Caret { get; private set; }

    public bool HasFocus => World.Widgets.Focus == this;

    /// <summary>Shows the text as it is now, moved so far that the mark is seen.</summary>
    public void Settle()
    {
        (_label.Text, _label.Size, _label.Lettering) = (Text, Size, Lettering);
        (_hint.Text, _hint.Size, _hint.Lettering) = (Text.Length == 0 ? Hint : "", Size, Lettering);
        var area = Frame.Area;
        _clip.Area = new Rect(area.Left + Margin - CaretWidth, area.Bottom, area.Right - Margin + CaretWidth, area.Top);

        var room = area.Width - 2 * Margin;
        var caret = HasFocus ? _label.Before(Caret) : 0;
        _scrolled = Math.Clamp(_scrolled, MathF.Max(0, caret - room), caret);
        _scrolled = MathF.Min(_scrolled, MathF.Max(0, _label.TextSize.X - room));
        _label.Frame.Offset = new Vector2(Margin - _scrolled, 0);
    }

    protected internal override void OnWake()
    {
        base.OnWake();
        _clip = Object.GetOrAdd<ClipArea>();
        _hint = NewLabel("hint");
        _hint.Alpha = 0.5f;
        _label = NewLabel("text");
        Settle();
    }

    protected internal override void OnEnabled() => World.Widgets.Join(this);

    protected internal override void OnDisabled()
    {
        World.Widgets.Leave(this);
        if (HasFocus)
            World.Widgets.Focus = null;
    }

    protected internal override void OnPressed()
    {
        World.Widgets.Focus = this;
        MoveTo(_label.Nearest(_label.Object.ToLocal(World.Widgets.PointerPlace).X));
    }

    protected internal override void OnStep()
    {
        if (!HasFocus)
            return;

        var input = World.Input;
        if (input.Typed.Length > 0)
            Insert(input.Typed);
        if (input.IsEditing(Key.Backspace))
            Remove(Before(Caret), Caret);
        else if (input.IsEditing(Key.Delete))
            Remove(Caret, After(Caret));
        else if (input.IsEditing(Key.Left))
            MoveTo(Before(Caret));
        else if (input.IsEditing(Key.Right))
            MoveTo(After(Caret));
        else if (input.IsEditing(Key.Home))
            MoveTo(0);
        else if (input.IsEditing(Key.End))
            MoveTo(Text.Length);
        else if (input.IsPressed(Key.Enter) || input.IsPressed(Key.Back))
            World.Widgets.Focus = null;
    }

    protected internal override void Draw(DrawList list)
    {
        if (!HasFocus || (Clock.UnscaledNow - _lastChange) % (2 * BlinkTime) > BlinkTime)
            return;
        var x = Frame.Area.Left + Margin - _scrolled + _label.Before(Caret) - CaretWidth / 2;
        list.Plain(Rect.Around(new Vector2(x, Frame.Area.Center.Y), new Vector2(CaretWidth, Size)), Lettering.Bottom, Blend);
    }

    internal void Finish() => Finished?.Invoke(Text);

    /// <summary>Lets the mark between the letters be seen from now on, before it blinks again.</summary>
    internal void ShowMark() => _lastChange = Clock.UnscaledNow;

    void Insert(string typed)
    {
        var taken = string.Concat(typed.Where(c => !char.IsControl(c) && Takes?.Invoke(c) != false));
        while (taken.Length > Longest - Text.Length)
            taken = taken[..StringInfo.ParseCombiningCharacters(taken)[^1]];
        if (taken.Length == 0)
            return;
        var caret = Caret + taken.Length;
        Text = Text.Insert(Caret, taken);
        MoveTo(caret);
        Changed?.Invoke(Text);
    }

    void Remove(int from, int to)
    {
        if (from == to)
            return;
        Text = Text.Remove(from, to - from);
        MoveTo(from);
        Changed?.Invoke(Text);
    }

    void MoveTo(int caret)
    {
        Caret = caret;
        ShowMark();
    }

    /// <summary>One whole character back, however many places it takes.</summary>
    int Before(int index) => index == 0 ? 0 : StringInfo.ParseCombiningCharacters(Text[..index])[^1];

    int After(int index) => index + StringInfo.GetNextTextElementLength(Text, index);

    Label NewLabel(string name)
    {
        var label = (Object.Child(name) ?? new SceneObject(name, Object)).GetOrAdd<Label>();
        label.Frame.Hold(Anchor.Left, Vector2.Zero, new Vector2(Margin, 0));
        label.Align = Anchor.Left;
        return label;
    }
}
