/// <summary>For testers: loads sample banners straight from the SDK, past the rotator, and lists what it answers.</summary>
public sealed class AdTest : Component
{
    const float ButtonWidth = 300, ButtonHeight = 100;

    /// <summary>Locked: the SDK may add to it from any thread.</summary>
    readonly List<string> msgList = [];

    IBannerView? bannerView;

    static IAdSdk Sdk => LocalAdSdk.Instance;

    /// <summary>An earlier banner stays where it is.</summary>
    public void CreateBanner()
    {
        Add($"Create Banner {Admob.BANNER_ID_DEMO}");
        bannerView = Sdk.CreateBanner(Admob.BANNER_ID_DEMO, BannerSize.Standard, BannerPosition.Top);
        bannerView.Loaded += () => Add($"OnBannerLoaded {Admob.BANNER_ID_DEMO}");
        bannerView.FailedToLoad += error => Add($"OnBannerFailed {error}");
        bannerView.Load(new AdRequest());
    }

    public void ShowBanner() => bannerView?.Show();

    protected override void OnStart()
    {
        if (GameConfig.Instance.isQA)
            Sdk.Initialize(static () => { });
    }

    protected override void OnGui(IDebugGui gui)
    {
        if (!GameConfig.Instance.isQA)
            return;
        var belowBanner = BannerStrip.Height * Canvas.PixelsPerUnit(World.Drawing.Screen);
        using var area = gui.Area(nameof(AdTest), 0, belowBanner, gui.Width, gui.Height - belowBanner);
        if (gui.Button("Request Banner", ButtonWidth, ButtonHeight))
            CreateBanner();
        if (gui.Button("Show Banner", ButtonWidth, ButtonHeight))
            ShowBanner();
        lock (msgList)
            foreach (var line in msgList)
                gui.Label(line);
    }

    void Add(string line)
    {
        lock (msgList)
            msgList.Add(line);
    }
}
