using System.Numerics;

/// <summary>The map's button of the free gift, with the time until the next one.</summary>
public sealed class DailyRewardsControl : Component
{
    public const string ObjectName = "DailyRewards";

    readonly SecondHand _seconds = new();

    public Label NextFreeTurnTimerText { get; private set; } = null!;

    /// <summary>Stands in the place of the time when the gift is ready.</summary>
    public SceneObject FreeGiftText { get; private set; } = null!;

    /// <summary>The dot that says that a video is there too.</summary>
    public SceneObject IsGetPic { get; private set; } = null!;

    public DateTime nextFreeTurnTime { get; private set; }

    /// <summary>Adds one that stands in a column, or is placed by its frame.</summary>
    public static DailyRewardsControl On(SceneObject parent, Action pressed)
    {
        var icon = Layout.PictureOn(parent, "button_round", Anchor.Center, 180).Object;
        icon.Name = ObjectName;
        Layout.PictureOn(icon, "gift_box", Anchor.Center, 128, new Vector2(0, 12));
        var pill = Layout.PictureOn(icon, "bar_track");
        pill.Scale = 0.6f;
        pill.Frame.Hold(Anchor.Bottom, new Vector2(156, 48), new Vector2(0, -8));
        Layout.Pressable(icon, pressed);
        var button = new DailyRewardsControl
        {
            NextFreeTurnTimerText = Caption(""),
            FreeGiftText = Caption("IDS_COMMON_MAP_HEADER_1").Object,
            IsGetPic = Layout.PictureOn(icon, "red_dot", Anchor.TopRight, 50).Object,
        };
        icon.Add(button);
        return button;

        Label Caption(string text)
        {
            var label = Layout.TextOn(pill.Object, text, 28, Letterings.OnDark with { EvenFigures = true });
            label.Wraps = false;
            label.Frame.Fill(left: 14, right: 14);
            return label;
        }
    }

    public void SetNextFreeTime()
    {
        nextFreeTurnTime = FreeGiftTime.Next();
        UpdateFreeTurnTimer();
    }

    public void UpdateFreeTurnTimer()
    {
        NextFreeTurnTimerText.Text = FreeGiftTime.Left(nextFreeTurnTime);
        FreeGiftText.Active = NextFreeTurnTimerText.Text.Length == 0;
        IsGetPic.Active = FreeGiftText.Active && MyAdRotator.current?.IsVideoLoaded() == true;
    }

    protected override void OnWake() => SetNextFreeTime();

    protected override void OnStep()
    {
        if (_seconds.HasMoved(Clock))
            UpdateFreeTurnTimer();
    }
}
