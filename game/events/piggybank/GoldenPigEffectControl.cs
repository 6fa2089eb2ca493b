using System.Numerics;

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
        const float barWidth = 640;
        var effect = new GoldenPigEffectControl();
        made.Add<Frame>().Fill();
        made.Add<ClipPlayer>();

        // A click anywhere goes on to the win. The cover is larger than the screen, since a button gives way.
        var cover = new SceneObject("cover", made).Add<Image>(image => image.Color = Palette.Cover).Frame.Fill(-100, -100, -100, -100).Object;
        cover.Add<UserDefineClick>().leftClick += _ => effect.SwitchOff();

        var sheet = new SceneObject("sheet", made);
        Rays.On(sheet, new Vector2(0, 60), size: 1500);
        for (var i = 0; i < Coins; i++)
            Layout.PictureOn(sheet, "coin", Anchor.Center, 110).Object.Name = $"coin{i}";
        Layout.PictureOn(sheet, "pig_hungry", Anchor.Center, 460, new Vector2(0, 60)).Object.Name = "pig";
        effect._gain = Layout.TextOn(sheet, "", 104, Letterings.Golden);
        effect._gain.Frame.Hold(Anchor.Center, new Vector2(300, 130), new Vector2(330, 300)).Object.Name = "gain";

        var below = new Layout(sheet, barWidth).At(Anchor.Center, new Vector2(0, -290)).Column(gap: 16);
        effect.coinSlider = below.ProgressBar("coin");
        var cap = below.Row(gap: 12);
        cap.Text("IDS_PIGGY_UP_TO", 44, Letterings.OnDark);
        effect.AllCoinText = cap.Text("0", 56, Letterings.Golden);
        foreach (var picture in sheet.GetAllBelow<Image>(alsoSleeping: true))
            picture.KeepsClicks = false;
        made.Add(effect);
    }

    /// <summary>The coins fall one after the other, and vanish behind the pig at its slot.</summary>
    [Clips]
    static string Clips() => $"""
        {Clip}
          alpha cover:      steady 0 0, 0.2 1
          scale sheet:      0 0, 0.2 1.06, 0.32 1, 1.85 1, 1.92 1.04, 2.05 0
          scale sheet/pig:  0 1, 0.65 1, 0.75 1.07 0.93, 0.87 0.98 1.03, 0.99 1.07 0.93, 1.11 0.98 1.03, 1.23 1.1 0.9, 1.4 1
          picture sheet/pig: 0 pig_hungry, 0.72 pig_happy
          scale sheet/gain: 0 0, 0.6 0, 0.76 1.2, 0.88 1
          call: 0.7 {nameof(PlaySound)}
        {string.Concat(Enumerable.Range(0, Coins).Select(Fall))}
        """;

    static string Fall(int coin)
    {
        var (start, across) = (0.3 + 0.12 * coin, (coin % 2 * 2 - 1) * 40 * coin);
        return FormattableString.Invariant($"""
              place sheet/coin{coin}: 0 {across} 600, {start:0.00} {across} 600, {start + 0.2:0.00} {across / 2} 520, {start + 0.42:0.00} 0 100
              scale sheet/coin{coin}: 0 0, {start:0.00} 0, {start + 0.12:0.00} 1

            """);
    }
}
