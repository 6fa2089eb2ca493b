/// <summary>Shows the coins of a win dropping into the piggy bank. The window of the win waits until it has switched itself off.</summary>
public sealed class GoldenPigEffectControl : Component, IHearClips
{
    public const string Effect = "goldenPigEffect", GetSound = "UI_CoinAdd";

    const string Clip = "GoldenPigFill";
    const int Coins = 5;

    Label _gain = null!;

    public Label AllCoinText { get; private set; } = null!;

    /// <summary>Seconds before the bar begins to fill.</summary>
    public float WaitShowCoin { get; set; } = 1;

    public ProgressBar coinSlider { get; private set; } = null!;
    public Label percentText => coinSlider.Text;
    public int maxCoin { get; } = GoldPigData.Cap;

    static GoldPigData Pig => ActivityData.Instance.goldPigData;

    /// <param name="addNum">All that the win brought, also what the bank had no room for.</param>
    public void UpdateCoinEffect(int addNum)
    {
        _gain.Text = $"+{addNum}";
        Show(Pig.curCoin - addNum);
        StartRoutine(CountUp(addNum));
    }

    public void PlaySound() => EventSystem.Instance.PlaySound(GetSound);

    void IHearClips.OnClipCall(string name, string argument)
    {
        if (name == nameof(PlaySound))
            PlaySound();
    }

    protected override void OnStart()
    {
        AllCoinText.Text = $"{maxCoin}";
        Get<ClipPlayer>()!.Play(Clip, ended: SwitchOff);
    }

    IEnumerator<Wait> CountUp(int addNum)
    {
        const int steps = 20;
        yield return Wait.Seconds(WaitShowCoin);
        for (var left = steps - 1; left >= 0; left--)
        {
            Show(Pig.curCoin - (float)addNum * left / steps);
            yield return Wait.Frame;
        }
    }

    void Show(float coins)
    {
        coinSlider.Value = coins / maxCoin;
        percentText.Text = GoldPigData.Percent(coinSlider.Value);
    }

    void SwitchOff() => Object.Active = false;

    [Template(Effect)]
    static void Furnish(SceneObject made)
    {
        const float barWidth = 760;
        var effect = new GoldenPigEffectControl();
        made.Add<Frame>().Fill();
        made.Add<ClipPlayer>();

        // A click anywhere goes on to the win. The cover is larger than the screen, since a button gives way.
        var cover = new SceneObject("cover", made).Add<Image>(image => image.Color = Palette.Cover).Frame.Fill(-100, -100, -100, -100).Object;
        cover.Add<UserDefineClick>().leftClick += _ => effect.SwitchOff();

        var sheet = new SceneObject("sheet", made);
        Rays.On(sheet, new Vector2(0, 60), size: 2100);
        for (var i = 0; i < Coins; i++)
            Layout.PictureOn(sheet, "coin", Anchor.Center, 110).Object.Name = $"coin{i}";
        Layout.PictureOn(sheet, "pig_hungry", Anchor.Center, 640, new Vector2(0, 60)).Object.Name = "pig";
        effect._gain = Layout.TextOn(sheet, "", 150, Letterings.Golden);
        effect._gain.Frame.Hold(Anchor.Center, new Vector2(600, 180), new Vector2(0, 600)).Object.Name = "gain";

        var below = new Layout(sheet, barWidth).At(Anchor.Center, new Vector2(0, -400)).Column(gap: 16);
        effect.coinSlider = below.ProgressBar("coin");
        var cap = below.Row(gap: 12);
        cap.Text("IDS_PIGGY_UP_TO", 44, Letterings.OnDark);
        effect.AllCoinText = cap.Text("0", 56, Letterings.Golden);
        foreach (var picture in sheet.GetAllBelow<Image>(alsoSleeping: true))
            picture.KeepsClicks = false;
        made.Add(effect);
    }

    /// <summary>The coins come from both sides in turn, below the number, and vanish behind the pig at its slot. It grows with each.</summary>
    [Clips]
    static string Clips() => $"""
        {Clip}
          alpha cover:      steady 0 0, 0.2 1
          scale sheet:      0 0, 0.2 1.06, 0.32 1, 1.85 1, 1.92 1.04, 2.05 0
          scale sheet/pig:  0 0.8, 0.65 0.8, 0.75 0.9 0.78, 0.87 0.84 0.88, 0.99 0.97 0.85, 1.11 0.91 0.95, 1.23 1.08 0.92, 1.4 1
          picture sheet/pig: 0 pig_hungry, 0.72 pig_happy
          scale sheet/gain: 0 0, 0.6 0, 0.76 1.2, 0.88 1
          call: 0.7 {nameof(PlaySound)}
        {string.Concat(Enumerable.Range(0, Coins).Select(Fall))}
        """;

    static string Fall(int coin)
    {
        var (start, across) = (0.3 + 0.12 * coin, (coin % 2 * 2 - 1) * 420);
        return FormattableString.Invariant($"""
              place sheet/coin{coin}: 0 {across} 330, {start:0.00} {across} 330, {start + 0.2:0.00} {across / 2} 460, {start + 0.42:0.00} 0 100
              scale sheet/coin{coin}: 0 0, {start:0.00} 0, {start + 0.12:0.00} 1

            """);
    }
}
