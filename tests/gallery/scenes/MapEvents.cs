using VoZurovaRevevo;
using VoZurovaRevevo.Core;
using VoZurovaRevevo.Triple;
using Zintaro.Platform;
using Zintaro.Tests;
using static VoZurovaRevevo.GameEnum;

namespace Zintaro.Gallery;

/// <summary>What live events and ads bring to the map.</summary>
static class MapEvents
{
    static TripleEngineData Player => TripleEngineData.instance;

    /// <summary>Every icon at once; --events opens only so many.</summary>
    [GalleryScene("map-icons")]
    static void Icons(World world)
    {
        var open = SampleEvents.All.Take(Options.Find("--events") is { } count ? int.Parse(count) : int.MaxValue).ToList();
        GameGlobalData.Instance.isFirstEnterMapScene = false;
        var map = Lives.Map(lives: 2);
        map.OpenEvents(open);
    }

    /// <summary>The same above a banner.</summary>
    [GalleryScene("map-banner")]
    static void Banner(World world)
    {
        Icons(world);
        world.Scenes.FindAny<TestVideos>()!.LoadBanner();
    }

    /// <summary>Both missions show what a level has brought.</summary>
    [GalleryScene("map-missions")]
    static void Missions(World world)
    {
        QvGameData.collectJewelActivityColor = jewelColor.green;
        foreach (var (type, count) in (ReadOnlySpan<(switchType, int)>)[(switchType.collectJewelMission, 148), (switchType.makePowerUpJewelMission, 14)])
        {
            var mission = ActivityData.Instance.MissionOf(type)!;
            mission.theNumOfItemGainedInMap = count;
            mission.SetDataWhenLevelComplete();
        }

        Icons(world);
        MapScene.instance!.After(0.5f, static () => EventSystem.Instance.PushEvent(EventNames.EVENT_COLLECT_MISSION_DISPLAY));
    }

    /// <summary>A group of hard levels, its key and the button of their list.</summary>
    [GalleryScene("map-hard-levels")]
    static void HardLevels(World world)
    {
        Player.HardLevelDict[1] = new HardLevel { id = 1, openlevel = 37, boxType = 2, star = { [0] = 2 } };
        JsonLoader.Instance.HardLevelList.Add(1);
        Player.HardLevelTips = true;
        var map = Lives.Map(lives: 2);
        map.After(0.1f, () => map.ShowHardLevelProgress("1/3"));
    }

    /// <summary>Three crowns fly to the button of the rankings; --crowns shows fewer.</summary>
    [GalleryScene("crown-effect")]
    static void CrownEffect(World world)
    {
        var map = Lives.Map(lives: 2);
        SceneObject.From(world.Templates.Find(CrownEffectControl.Key), world.Scenes.Find(Canvases.High))!.Get<CrownEffectControl>()!
            .PlayAni(map.crownRankingBtnControl.Object, cb: null, int.Parse(Options.Find("--crowns") ?? "3"));
    }
}
