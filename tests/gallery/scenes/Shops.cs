using Zintaro.Tests;

namespace Zintaro.Gallery;

/// <summary>The coin shop, the booster shop, the discount pack and the passes.</summary>
static class Shops
{
    static TripleEngineData Player => TripleEngineData.instance;

    static ActivityData Activities => ActivityData.Instance;

    /// <summary>As in the style sheet: two gift packs are bought.</summary>
    [GalleryScene("shop")]
    static void Collapsed(World world)
    {
        Prepare(world);
        PrefsWrap.SetString(Configure.string_buy_gift_id, ":1:2");
        ShopWinControl.Open();
    }

    /// <summary>All offers; <c>--scroll 1500</c> shows those further down.</summary>
    [GalleryScene("shop-all")]
    static void Expanded(World world)
    {
        Prepare(world);
        TestVideos.Add().Length = 1;
        var shop = ShopWinControl.Open()!;
        shop.ShowAllGift(false);
        shop.ContentView.Distance = int.Parse(Options.Find("--scroll") ?? "0");
    }

    /// <summary>With the video, a full piggy bank and the season pass.</summary>
    [GalleryScene("shop-events")]
    static void WithEvents(World world)
    {
        Prepare(world);
        TestVideos.Add().Length = 1;
        LiveEvents.Open(switchType.season, 600);
        LiveEvents.Open(switchType.goldenPigCoin, 600);
        Activities.goldPigData.curCoin = Engine.Instance.engineConfig.GetInt(Tunables.goldenPigCoinMax);
        ShopWinControl.Open();
    }

    /// <summary>The hammer, or the booster of <c>--booster 2</c>.</summary>
    [GalleryScene("shop-booster")]
    static void Booster(World world)
    {
        Prepare(world);
        PopupCreate.Instance.OpenPopup(world.Templates.Find(Configure.ShopProp))!
            .Get<ShopPropControl>()!.UpdateItemIcon((propsType)int.Parse(Options.Find("--booster") ?? "3"));
    }

    /// <summary>The bar of a level asks for it: <c>--after 6</c>.</summary>
    [GalleryScene("shop-in-level")]
    static void InLevel(World world)
    {
        QvGameData.CurrentLevel = 2;
        Player.SaveOpendedLevel(40);
        Player.SavePlayerCoin(120, updateUI: false);
        TripleGameData.Instance.SetPropsCount(propsType.glove, 0);
        PlayScene.Build();
        PlayNewSceneObjs.instance!.After(5, static () => Header.current!.GetBoosterDigitsSceneObject(propsType.glove)!.OnButtonClick2());
    }

    [GalleryScene("shop-discount")]
    static void Discount(World world) => OpenDiscount(world, level: 470, seconds: 3 * 3600 + 5);

    [GalleryScene("shop-discount-ending")]
    static void DiscountEnding(World world) => OpenDiscount(world, level: 20, seconds: 59 * 60);

    [GalleryScene("shop-season")]
    static void Season(World world)
    {
        Prepare(world);
        Activities.seasonData.curId = 3;
        SeasonBuyControl.Open();
    }

    [GalleryScene("shop-festival")]
    static void Festival(World world)
    {
        Prepare(world);
        var festival = ConfigManager.Instance.switchConfMan.GetFestivalInfo()[0];
        LiveEvents.Open((switchType)festival.ActivityID);
        FestivalBuyControl.Open(festival);
    }

    static void OpenDiscount(World world, int level, int seconds)
    {
        Prepare(world);
        Player.openedLevel = level;
        LiveEvents.Open(switchType.discountGiftPack, seconds);
        PopupCreate.Instance.OpenPopup(world.Templates.Find(LimitedTimeGiftControl.Window), ParentCanvasName: Canvases.High);
    }

    static void Prepare(World world)
    {
        Backdrop.Canvas("map_valley");
        Player.openedLevel = 40;
        Player.SavePlayerCoin(2450, updateUI: false);
    }
}
