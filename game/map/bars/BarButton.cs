/// <summary>A button of the bottom bar: a picture with a word below it.</summary>
public sealed class BarButton
{
    const float IconSize = 112, CaptionSize = 29;

    static readonly Vector2 Size = new(160, 160), CaptionRoom = new(148, 44);

    public BarButton(SceneObject parent, string name, string picture, string caption, Action pressed)
    {
        // The clear picture takes the clicks between the icon and its word.
        Object = new SceneObject(name, parent);
        Object.Add<Image>(area => area.Color = Color.Clear).Frame.Size = Size;
        Icon = Layout.PictureOn(Object, picture, Anchor.Top, IconSize).Object;
        Caption = AddCaption(caption);
        Layout.Pressable(Object, pressed);
    }

    public SceneObject Object { get; }

    public SceneObject Icon { get; }

    public LocalizationText Caption { get; }

    /// <summary>Adds a text in the place of the word. Show one at a time.</summary>
    public LocalizationText AddCaption(string text)
    {
        var label = Layout.TextOn(Object, text, CaptionSize, Letterings.OnDark with { EvenFigures = true });
        label.Wraps = false;
        label.Frame.Hold(Anchor.Bottom, CaptionRoom);
        return label;
    }

    public SceneObject AddDot(string picture = "red_dot") => Layout.PictureOn(Object, picture, Anchor.TopRight, 54, new Vector2(-2, 12)).Object;

    /// <summary>Adds a red dot with a number on it.</summary>
    public (SceneObject Dot, Label Number) AddCount()
    {
        var dot = AddDot("badge");
        var number = Layout.TextOn(dot, "", 30, Letterings.OnRed);
        number.Wraps = false;
        number.Frame.Fill();
        return (dot, number);
    }
}
