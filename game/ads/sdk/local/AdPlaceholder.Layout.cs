namespace Provane.Adrotator;

/// <content>The looks: a dial whose ring empties, in a circle of jewels.</content>
public sealed partial class AdPlaceholder
{
    public const string Caption = "IDS_AD_PLACEHOLDER";

    const string Beat = "ad_placeholder/Beat";
    const float FadeTime = 0.2f, DialSize = 520, RingRadius = 196, RingWidth = 44, JewelRadius = 372, JewelSize = 150;
    const int RingSections = 72;

    static readonly string[] Colors = ["red", "orange", "yellow", "green", "blue", "pink"];

    LocalizationText _number = null!;
    StripView _ring = null!;
    SceneObject _bead = null!;
    SceneObject[] _jewels = [];

    public Button CancelButton { get; private set; } = null!;

    void Furnish(bool hasReward)
    {
        var all = new SceneObject("all", Object);
        all.Add<Frame>().Fill();
        // It takes clicks from its first step on, while it is still faint.
        all.Add<ViewGroup>(group =>
        {
            group.KeepsTreeOrder = true;
            group.Alpha = 0.1f;
        }).FadeTo(1, FadeTime);
        new SceneObject("ground", all).Add<Image>(ground => ground.Color = Palette.Cover.WithAlpha(1)).Frame.Fill();

        var sheet = new SceneObject("sheet", all);
        sheet.Add<DesignSheet>();
        FurnishDial(sheet, middle: new Vector2(0, 90));
        Line(sheet, Caption, y: 730, size: 68);
        Line(sheet, hasReward ? "IDS_AD_REWARD_SOON" : "IDS_AD_BACK_SOON", y: -500, size: 48);
        CancelButton = new Layout(sheet, Canvas.Design.X).At(Anchor.Center, new Vector2(0, -700))
            .Button("IDS_STORE_CANCEL", PressCancel, ButtonLook.Blue).Button;
        ShowTime();
    }

    static void Line(SceneObject sheet, string text, float y, float size) =>
        Layout.TextOn(sheet, text, size, Letterings.OnPicture).Frame.Hold(Anchor.Center, new Vector2(960, 1.5f * size), new Vector2(0, y));

    void FurnishDial(SceneObject sheet, Vector2 middle)
    {
        Rays.On(sheet, middle, size: 1500);
        var dial = Layout.PictureOn(sheet, "ad_dial", Anchor.Center, DialSize, middle).Object;
        _ring = new SceneObject("ring", dial).Add<StripView>(ring => ring.Sprite = PictureNames.Find("ad_ring"));
        _ring.Follow([.. Enumerable.Range(0, RingSections + 1).Select(i => OnCircle(-(float)i / RingSections, RingRadius))], RingWidth);
        Layout.PictureOn(dial, "ad_bead", Anchor.Center, 1.3f * RingWidth, OnCircle(0, RingRadius));
        _bead = Layout.PictureOn(dial, "ad_bead", Anchor.Center, 1.7f * RingWidth).Object;
        _number = Layout.TextOn(dial, "", 220, Letterings.Golden);
        _number.Frame.Hold(Anchor.Center, new Vector2(300));
        _jewels = [.. Colors.Select(color => Layout.PictureOn(dial, $"ad_jewel_{color}", Anchor.Center, JewelSize).Object)];
    }

    [Clips]
    static string Clips() => """
        ad_placeholder/Beat
          scale: 0 0.7, 0.12 1.14, 0.28 1
        """;
}
