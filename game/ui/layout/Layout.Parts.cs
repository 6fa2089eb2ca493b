namespace Zintaro.UI;

/// <content>Parts that show a state. Each answers a component through which the window changes it later.</content>
public partial class Layout
{
    const float PillHeight = 72;

    /// <summary>An empty bar, as wide as there is room.</summary>
    /// <param name="picture">What is collected. It lies over the left end.</param>
    public ProgressBar ProgressBar(string? picture = null, float? width = null, BarLook? look = null) =>
        UI.ProgressBar.On(Object, width ?? Width, look ?? BarLook.Large, picture);

    /// <summary>Three stars in an arch, of which <paramref name="earned"/> shine.</summary>
    /// <param name="size">The size of the star in the middle.</param>
    /// <param name="picture">Its empty place has the same name with "_empty".</param>
    /// <param name="arch">How much lower the outer two stand, as a share of <paramref name="size"/>.</param>
    public StarRow Stars(int earned = 0, float size = 214, string picture = "star", float arch = 0.12f) => StarRow.On(Object, size, earned, picture, arch);

    /// <summary>A switch between two or more pages, of which the first is open.</summary>
    public TabBar Tabs(params string[] texts) => Tabs(Width, texts);

    public TabBar Tabs(float width, params string[] texts)
    {
        const float height = 100;
        var track = PictureOn(Object, "bar_track");
        track.Scale = height / BarLook.Large.Height;
        track.Frame.Size = new Vector2(width, height);
        return TabBar.OnTrack(track.Frame, this, texts);
    }

    /// <summary>A short text in a dark pill with a picture over its left end, as in a counter of coins.</summary>
    public LocalizationText Pill(string picture, string text = "", float width = 260)
    {
        const float pictureSize = 84, overlap = 30, rightEnd = 26, textSize = 38;
        var place = Add<Frame>("pill");
        place.Size = new Vector2(width, pictureSize);
        var track = PictureOn(place.Object, "bar_track");
        track.Scale = PillHeight / BarLook.Large.Height;
        track.Frame.Hold(Anchor.Right, new Vector2(width - overlap, PillHeight), new Vector2(0, -2));
        PictureOn(place.Object, picture, Anchor.Left, pictureSize);
        var label = TextOn(place.Object, text, textSize, Letterings.OnDark);
        label.Wraps = false;
        label.Frame.Fill(left: pictureSize, right: rightEnd);
        return label;
    }

    /// <summary>A time that runs down, in a pill with a clock. It is empty until it is told its end.</summary>
    /// <param name="form">One of <see cref="TimeForm"/>.</param>
    public CountdownText Timer(Func<int, string> form, float width = 300) => CountdownText.On(Pill("clock", "", width), form);
}
