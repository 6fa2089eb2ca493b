using System.Numerics;

/// <summary>The look of a round button at the side of the map: a picture, a red dot and room for a caption.</summary>
/// <param name="Subject">The picture, or the thing that lies on the plate.</param>
public sealed record MapIcon(SceneObject Object, Image Subject, SceneObject RedDot)
{
    /// <summary>The caption can still be read when a full column has shrunk it by a quarter.</summary>
    const float SubjectSize = 124, DotSize = 50, CaptionSize = 33;

    static readonly Vector2 PillSize = new(172, 52);

    /// <summary>Adds a hidden one to the end of a column.</summary>
    public static MapIcon On(IconColumn column, string name, string picture, Action pressed, bool onPlate = false) =>
        Furnish(new SceneObject(name, column.Icons) { Active = false }, picture, pressed, onPlate);

    /// <param name="onPlate">For a picture that has no round plate of its own.</param>
    public static MapIcon Furnish(SceneObject made, string picture, Action pressed, bool onPlate = false, string plate = "event_plate")
    {
        made.Add<Frame>().Size = new Vector2(IconColumn.IconSize);
        var subject = Layout.PictureOn(made, onPlate ? plate : picture, Anchor.Center, IconColumn.IconSize);
        if (onPlate)
            subject = Layout.PictureOn(made, picture, Anchor.Center, SubjectSize, new Vector2(0, 4));
        var dot = Layout.PictureOn(made, "red_dot", Anchor.TopRight, DotSize, new Vector2(4, 2)).Object;
        dot.Active = false;
        Layout.Pressable(made, pressed);
        return new MapIcon(made, subject, dot);
    }

    /// <summary>Adds a text to a <see cref="Pill"/>.</summary>
    public static LocalizationText TextIn(SceneObject pill, string text)
    {
        var label = Layout.TextOn(pill, text, CaptionSize, Letterings.OnDark with { EvenFigures = true });
        label.Wraps = false;
        label.Frame.Fill(left: 10, right: 10);
        return label;
    }

    /// <summary>Adds an empty pill over the lower edge.</summary>
    public SceneObject Pill() => Layout.PictureOn(Object, "event_pill").Frame.Hold(Anchor.Bottom, PillSize, new Vector2(0, -16)).Object;

    /// <summary>Adds a pill with a text.</summary>
    public LocalizationText Caption(string text) => TextIn(Pill(), text);
}
