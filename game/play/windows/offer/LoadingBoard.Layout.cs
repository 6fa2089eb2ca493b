using System.Numerics;

/// <content>Builds the offer, and shows what it gives and costs.</content>
public sealed partial class LoadingBoard
{
    /// <summary>The moves come first, and are the largest.</summary>
    static readonly float[] ItemSizes = [310, 176, 176];

    SceneObject _question = null!;
    PriceButton _buyButton = null!;
    WinStreakWarning _streakWarning = null!;

    public Label BuyCostText => _buyButton.Price;

    /// <summary>The tag on the green button that says that it is free.</summary>
    public SceneObject FreeObj { get; private set; } = null!;

    /// <summary>Stands on the green button in the place of the price.</summary>
    public SceneObject useItemForFiveMove { get; private set; } = null!;

    public Label fiveMoveItemCountText { get; private set; } = null!;

    /// <summary>The grounds on which the offer can stand.</summary>
    public SceneObject[] Boards { get; private set; } = [];

    /// <summary>Holds <see cref="WatchVideoAd"/> and <see cref="NoWatchVideoAd"/>.</summary>
    public SceneObject VideoAddMoveObj { get; private set; } = null!;

    public SceneObject WatchVideoAd { get; private set; } = null!;

    public SceneObject NoWatchVideoAd { get; private set; } = null!;

    public ItemIconControl[] buyMoveItemIcon { get; } = new ItemIconControl[ItemSizes.Length];

    /// <summary>The signs between the items.</summary>
    public SceneObject[] buyMoveItemPlus { get; } = new SceneObject[ItemSizes.Length - 1];

    public SceneObject closeBtn { get; private set; } = null!;

    public SceneObject winStreakRoot => _streakWarning.Object;

    public SceneObject[] winStreakIcon => _streakWarning.Icons;

    public ProgressBar WinStreakSlider => _streakWarning.Gauge;

    public ClipPlayer winStreakShowAnim { get; private set; } = null!;

    [Template(Key)]
    static void Furnish(SceneObject made)
    {
        var window = new WindowLayout(made);
        var offer = new LoadingBoard { _popUp = window.Popup };
        window.Spacing(gap: 20, above: 130, below: 52);
        window.SadHero();
        window.Title("IDS_OFFER_TITLE");
        var question = window.Text("IDS_OFFER_QUESTION", 52);
        (question.Wraps, offer._question) = (false, question.Object);
        offer.FurnishContents(window.Stage(leastHeight: 390));
        offer._streakWarning = WinStreakWarning.OnBand(window, "IDS_OFFER_STREAK");
        offer.winStreakShowAnim = offer.winStreakRoot.Add<ClipPlayer>();
        offer.FurnishBuyButton(window);
        offer.FurnishVideoButtons(window.Row());
        offer.closeBtn = window.CloseButton(offer.CloseWin).Object;
        made.Add(offer);
    }

    void FurnishContents(Layout stage)
    {
        Boards = [stage.Object];
        var row = stage.Row(gap: 0);
        for (var i = 0; i < ItemSizes.Length; i++)
        {
            if (i > 0)
                buyMoveItemPlus[i - 1] = row.Text("+", 76).Object;
            buyMoveItemIcon[i] = ItemIconControl.On(row.Object, ItemSizes[i]);
        }

        var moves = buyMoveItemIcon[0].Object;
        moves.Add<ClipPlayer>(player => (player.Clip, player.PlaysAtOnce) = ("OfferBeat", true));
        StarBurst.Glint(moves, 100, new Vector2(-120, 116));
        StarBurst.Glint(moves, 56, new Vector2(128, 112));
    }

    void FurnishBuyButton(Layout window)
    {
        _buyButton = window.PriceButton("IDS_OFFER_BUY", 0, AddExtraMovesClick);
        var face = new Layout(_buyButton.Object, window.Width);
        var booster = face.Row(gap: 6);
        booster.Picture("moves_plus_5", 100);
        (useItemForFiveMove, fiveMoveItemCountText) = (booster.Object, booster.Text("", 60, Letterings.OnGreen));

        var tag = face.At(Anchor.TopRight, new Vector2(30, 34));
        var sign = tag.Button("IDS_OFFER_FREE", AddExtraMovesClick, ButtonLook.Red.Small() with { Scale = 0.45f, TextSize = 40, Width = 170 }).Button;
        sign.Object.LocalRotation = -8;
        FreeObj = tag.Object;
    }

    void FurnishVideoButtons(Layout row)
    {
        VideoAddMoveObj = row.Object;
        WatchVideoAd = row.Button("IDS_OFFER_FREE", PlayVideoAdClick, ButtonLook.Blue with { LongestText = 400 }, "video_mark").Button.Object;
        new Layout(WatchVideoAd, 0).Picture("moves_plus_3", 88);
        NoWatchVideoAd = row.Text("IDS_OFFER_NO_VIDEO", lettering: Lettering.Plain(Palette.FaintInk)).Object;
        NoWatchVideoAd.Active = false;
    }

    void ShowContents()
    {
        for (var i = 0; i < buyMoveItemIcon.Length; i++)
        {
            var isGiven = buyMoveItemIcon[i].Object.Active = i < _itemList.Count;
            if (i > 0)
                buyMoveItemPlus[i - 1].Active = isGiven;
            if (isGiven)
                buyMoveItemIcon[i].SetInfo(_itemList[i], showBg: false, showNum: false);
        }

        // The rays come from behind the moves, which stand further left the more comes with them.
        const float goldLine = 9;
        var rays = Layout.PictureOn(Boards[0], $"stage_rays_{Math.Clamp(_itemList.Count, 1, ItemSizes.Length)}");
        rays.Frame.Fill(goldLine, goldLine, goldLine, goldLine).Object.ToFirst();
    }

    void ShowPrice()
    {
        _buyButton.Show(IsFree ? 0 : cost);
        fiveMoveItemCountText.Text = $"x{fireMoveItemCount}";
        FreeObj.Active = IsFree;
        useItemForFiveMove.Active = TakesBooster;
        _buyButton.Coin.Object.Active = BuyCostText.Object.Active = !TakesBooster;
    }

    [Clips]
    static string Clips() => """
        OfferBeat loops
          scale: 0 1, 0.7 1.045, 1.4 1

        Loadingboard_bk
          scale: 0 0.7 0, 0.14 1.05 1.12, 0.26 1
          turn:  0 0, 0.24 0, 0.3 1.5, 0.38 -1.5, 0.46 0.8, 0.54 0
        """;
}
