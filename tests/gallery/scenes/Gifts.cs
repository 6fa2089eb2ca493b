using Zintaro.Tests;

namespace Zintaro.Gallery;

/// <summary>The check-in and the free gift.</summary>
static class Gifts
{
    [GalleryScene("check-in-1")]
    static void First(World world) => CheckInOn(world, day: 1);

    [GalleryScene("check-in-7")]
    static void Seventh(World world) => CheckInOn(world, day: 7);

    [GalleryScene("check-in-30")]
    static void Last(World world) => CheckInOn(world, day: 30);

    /// <summary>As in the style sheet, with the preview of the last box.</summary>
    [GalleryScene("check-in-preview")]
    static void Preview(World world)
    {
        var window = CheckInOn(world, day: 11);
        window.After(0.4f, window.GetSignIn30Gift30);
    }

    [GalleryScene("check-in-taken")]
    static void Taken(World world)
    {
        PrefsWrap.SetString(Configure.string_seven_day_date, GameDay.Today);
        PrefsWrap.SetInt(Configure.string_seven_day_isget, 1);
        CheckInOn(world, day: 21);
    }

    [GalleryScene("free-gift")]
    static void Ready(World world) => Lives.Map(lives: 5).FreeGiftButtonClick();

    [GalleryScene("free-gift-waiting")]
    static void Waiting(World world)
    {
        FreeGiftTime.StoreNow();
        Ready(world);
    }

    [GalleryScene("free-gift-no-video")]
    static void NoVideo(World world)
    {
        Ready(world);
        world.Scenes.FindAny<TestVideos>()!.IsLoaded = false;
        world.Scenes.FindAny<FreeGiftControl>()!.ShowTurnButtons();
    }

    /// <summary>The video takes a second.</summary>
    [GalleryScene("free-gift-won")]
    static void Won(World world)
    {
        Ready(world);
        world.Scenes.FindAny<FreeGiftControl>()!.PlayVideoAd();
    }

    static DailyRewardsPopupControl CheckInOn(World world, int day)
    {
        var boxes = SignIn30.giftDay.ToArray().Count(giftDay => giftDay < day);
        PrefsWrap.SetInt(Configure.string_seven_day_num, (day - 1) % CheckIn.Days + 1);
        PrefsWrap.SetInt(Configure.string_sign30_cur_day, CheckIn.IsTakenToday ? day : day - 1);
        PrefsWrap.SetInt(Configure.string_sign30_gift_get_state, (1 << boxes) - 1);
        Lives.Map(lives: 5).DailyRewardsButtonClick();
        return world.Scenes.FindAny<DailyRewardsPopupControl>()!;
    }
}
