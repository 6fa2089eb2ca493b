namespace Zintaro.UI;

/// <summary>Shows how much of a goal is reached. Its filling keeps both round ends however short it is.</summary>
public sealed class ProgressBar : Component
{
    const float PictureShare = 1.3f;

    Frame _way = null!;
    Image _fill = null!;
    Tween? _motion;
    float _value;

    /// <summary>The text in the middle of the bar; empty until something is written there.</summary>
    public LocalizationText Text { get; private set; } = null!;

    /// <summary>Reaches from where the filling ends at 0 to where it ends at 1, and holds the marks.</summary>
    internal SceneObject Way => _way.Object;

    /// <summary>The value at which the bar is empty, if that is not 0.</summary>
    public float ShareOfEnds { get; set; }

    /// <summary>How full it is, from 0 to 1.</summary>
    public float Value
    {
        get => _value;
        set
        {
            _motion?.Stop();
            Draw(value);
        }
    }

    /// <summary>Fills it and writes "3/10". A goal of nothing is reached.</summary>
    /// <param name="seconds">How long the filling takes to get there.</param>
    public void Show(int reached, int goal, float seconds = 0)
    {
        Text.Text = $"{reached}/{goal}";
        var share = goal > 0 ? (float)reached / goal : 1;
        if (seconds > 0)
            FillTo(share, seconds);
        else
            Value = share;
    }

    public Tween FillTo(float value, float seconds)
    {
        _motion?.Stop();
        return _motion = Object.Change(_value, Clamped(value), seconds, Draw).Ease(Ease.OutQuad);
    }

    /// <summary>A picture on the bar where the filling ends at <paramref name="value"/>: a star to reach, a chest at the end.</summary>
    public Image Mark(float value, string picture, float size)
    {
        var mark = Layout.PictureOn(_way.Object, picture, Anchor.Center, size);
        mark.Frame.AnchorLow = mark.Frame.AnchorHigh = new Vector2(value, 0.5f);
        return mark;
    }

    internal static ProgressBar On(SceneObject parent, float width, BarLook look, string? picture)
    {
        var place = new SceneObject("progress", parent).Add<Frame>();
        place.Size = new Vector2(width, look.Height);

        var pictureSize = look.Height * PictureShare;
        var track = Layout.PictureOn(place.Object, look.Track);
        track.Frame.Fill(left: picture is null ? 0 : pictureSize / 2);
        if (picture is not null)
            Layout.PictureOn(place.Object, picture, Anchor.Left, pictureSize);
        return place.Object.Add<ProgressBar>().Furnish(track.Object, look);
    }

    /// <summary>Makes a bar of a track that is there already.</summary>
    /// <param name="scale">The scale of the track's picture, which the filling takes too.</param>
    internal static ProgressBar In(SceneObject track, BarLook look, float scale = 1)
    {
        var bar = track.Add<ProgressBar>().Furnish(track, look);
        bar._fill.Scale = scale;
        return bar;
    }

    ProgressBar Furnish(SceneObject track, BarLook look)
    {
        _way = new SceneObject("way", track).Add<Frame>().Fill(left: look.End, right: look.End);
        _fill = Layout.PictureOn(_way.Object, look.Fill);
        _fill.Frame.Fill(left: -look.End, right: -look.End);
        Text = Layout.TextOn(track, "", look.TextSize, Letterings.OnPicture);
        Text.Wraps = false;
        Text.Frame.Fill(left: look.End, bottom: 3, right: look.End);
        Draw(0);
        return this;
    }

    static float Clamped(float value) => value > 0 ? MathF.Min(value, 1) : 0;

    void Draw(float value)
    {
        _value = Clamped(value);
        _fill.Object.Active = _value > ShareOfEnds;
        _fill.Frame.AnchorHigh = new Vector2(Clamped((_value - ShareOfEnds) / (1 - ShareOfEnds)), 1);
    }
}
