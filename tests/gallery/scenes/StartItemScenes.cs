using Zintaro.UI;

namespace Zintaro.Gallery;

/// <summary>The pictures of items, and the flights of start items in both variants.</summary>
static class StartItemScenes
{
    static TripleEngineData Player => TripleEngineData.instance;

    [GalleryScene("item-pictures")]
    static void ItemPictures(World world)
    {
        var grid = new Layout(Windows.AddBackground(world).Object, 900).Grid(4);
        string[] names = ["moves_plus_3", "moves_plus_5", "moves_plus_10", "moves_plus_15", "moves_plus_30", "skip_level", "double_collect", "life_gold"];
        foreach (var name in names.Concat(["streak_1", "streak_2", "streak_3"]))
            grid.Picture(name, 200);
    }

    [GalleryScene("start-items")]
    static void StartItems(World world) => StartWithItems(world, variant: 1);

    [GalleryScene("start-items-a")]
    static void StartItemsAtOnce(World world) => StartWithItems(world, variant: 0);

    static void StartWithItems(World world, int variant)
    {
        FireBaseABVersion.SetABValue(FireBaseABVersion.PRELUDE_PROP, variant);
        QvGameData.CurrentLevel = Configure.instance.level = Player.openedLevel = 31;
        Player.completedLevel = 30;
        ActivityData.Instance.winningStreakData.curWinningStreak = variant;
        Player.beginChooseOne = Player.beginChooseTwo = Player.beginChooseThree = Player.beginAdItem = 1;
        Player.beginAdItemId = propsType.threeMove;
        PlayScene.Build();
    }
}
