using Zintaro.Tests;

namespace Zintaro.Gallery;

/// <summary>Placeholders, a level's banner, and the two windows that offer something for an ad. The map has <c>map-banner</c>.</summary>
static class Ads
{
    [GalleryScene("ad-video")]
    static void Video(World world) => AdPlaceholder.Open(hasReward: true);

    [GalleryScene("ad-interstitial")]
    static void Interstitial(World world) => AdPlaceholder.Open(hasReward: false);

    [GalleryScene("ad-offer")]
    static void Offer(World world) => OverLevel(world, ShowAdsControl.Window);

    [GalleryScene("ad-prop")]
    static void Prop(World world) => OverLevel(world, Configure.AdProp);

    [GalleryScene("ad-prop-no-video")]
    static void PropWithoutVideo(World world)
    {
        Prop(world);
        world.Scenes.FindAny<TestVideos>()!.IsLoaded = false;
    }

    /// <summary>The booster bar has come to rest after 4 s.</summary>
    [GalleryScene("level-banner")]
    static void LevelWithBanner(World world)
    {
        TripleEngineData.instance.SaveOpendedLevel(Engine.Instance.engineConfig.GetInt(Tunables.LevelBannerLevel));
        QvGameData.CurrentLevel = Configure.instance.level = int.Parse(Options.Find("--level") ?? "33");
        TestVideos.Add().LoadBanner();
        PlayScene.Build();
    }

    /// <summary>As a build for testers has it. <c>--adBanner local</c> stands for that line of the settings.</summary>
    [GalleryScene("ad-test")]
    static void Test(World world)
    {
        world.Files.ReplaceContent("Data/GameConfig.txt", "version=1\nisQa=true"u8.ToArray());
        world.Set(new GameConfig());
        if (Options.Find("--adBanner") is { } setting)
            LocalAdSdk.Instance[AdFormat.Banner] = Enum.Parse<StandIn>(setting, ignoreCase: true);
        new SceneObject(nameof(AdTest)).Add<AdTest>();
    }

    static void OverLevel(World world, string window)
    {
        LevelWithBanner(world);
        PopupCreate.Instance.OpenPopup(world.Templates.Find(window), ParentCanvasName: Canvases.Overlay);
    }
}
