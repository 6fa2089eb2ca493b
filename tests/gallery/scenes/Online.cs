using System.Text;
using Zintaro.Tests;

namespace Zintaro.Gallery;

/// <summary>The windows of updates, ratings and the sign-in, in states that their templates alone don't show.</summary>
static class Online
{
    [GalleryScene("update-gift")]
    static void Gift(World world)
    {
        TripleEngineData.instance.openedLevel = 100;
        TestVideos.Add();
        Windows.Open(world, VersionUpdateGift.Window);
    }

    [GalleryScene("rating-chosen")]
    static void Stars(World world)
    {
        Windows.Open(world, pingjia_1Control.Window);
        world.Scenes.FindAny<pingjia_1Control>()!.StarClick(4);
    }

    [GalleryScene("rating-store")]
    static void Store(World world)
    {
        AddSetting(world, "storePage=https://store.example");
        Windows.Open(world, PingfenControl.Window);
    }

    [GalleryScene("feedback-ticked")]
    static void Feedback(World world)
    {
        Windows.Open(world, pingjia_2Control.Window);
        var feedback = world.Scenes.FindAny<pingjia_2Control>()!;
        feedback.Toggle1!.IsOn = feedback.Toggle4!.IsOn = true;
    }

    [GalleryScene("start-menu")]
    static void Menu(World world)
    {
        SocialManager.current.AddStandIns(signInFails: false);
        GameScenes.Begin(world);
    }

    [GalleryScene("start-menu-page")]
    static void MenuWithPage(World world)
    {
        AddSetting(world, "socialPage=https://friends.example");
        Menu(world);
    }

    [GalleryScene("accounts")]
    static void Accounts(World world)
    {
        PrefsWrap.SetString(Configure.user_id, TestAccount.All[0].Id);
        Windows.Open(world, AccountWindow.Window);
    }

    [GalleryScene("accounts-warning")]
    static void Warning(World world)
    {
        Accounts(world);
        world.Scenes.FindAny<AccountWindow>()!.Choose(TestAccount.All[1]);
    }

    internal static void AddSetting(World world, string line)
    {
        var shipped = Encoding.UTF8.GetString(world.Files.ReadContent(BuildSettings.FileName) ?? []);
        world.Files.ReplaceContent(BuildSettings.FileName, Encoding.UTF8.GetBytes($"{shipped}\n{line}"));
        world.Set(new BuildSettings());
    }
}
