using VoZurovaRevevo.Triple;
using Zintaro.Platform;
using static VoZurovaRevevo.GameEnum;

namespace Zintaro.Tests;

/// <summary>Whole games with start items, boosters, pauses and quick ends thrown in.</summary>
public class EventfulGamesTests
{
    static readonly string[] Boosters = [BoosterNames.Hammer, BoosterNames.Cross, BoosterNames.Storm];

    [Fact]
    public void Each_ends_without_a_ticket_left_and_the_same_whether_it_is_drawn_or_not() =>
        Parallel.For(0, 14, new ParallelOptions { MaxDegreeOfParallelism = 4 }, static i =>
            Assert.Equal(Finish(number: 1 + 3 * i, seed: i, isDrawn: false), Finish(number: 1 + 3 * i, seed: i, isDrawn: true)));

    static string Finish(int number, int seed, bool isDrawn)
    {
        var hand = new Rng(seed);
        using var play = new Play(number, seed, () => Bring(hand));
        var frame = new DrawList();
        play.World.Sparkle.Reseed(isDrawn ? 1 : 2);
        while (play.Result is null)
        {
            Act(play, hand);
            play.World.Run(hand.Range(0, 3f));
            if (isDrawn)
                play.World.Drawing.Draw(frame);
            if (hand.Range(0, 4) == 0 && play.Loop.GameMode == GameModes.Play)
                Pause(play);
            if (hand.Range(0, 2) == 0)
                play.World.RunUntil(() => play.IsWaiting || play.Result is not null || MayEndQuickly, 30);
            if (MayEndQuickly)
                play.Loop.QuickEndFun();
            play.Settle();
        }

        if (!play.Loop.IsQuickEnd)
            Assert.Empty(Turn.Holders);
        return $"{number} {play.Result} {QvMapData.Instance.score} {play.World.Random.State} {play.World.Clock.Steps}\n{play.Board}";
    }

    static bool MayEndQuickly => PlayNewSceneObjs.instance!.quickEnd!.Active;

    static void Bring(Rng hand)
    {
        FireBaseABVersion.SetABValue(FireBaseABVersion.PRELUDE_PROP, hand.Range(0, 2));
        foreach (var prop in TripleGameData.Instance.propsDict.Values.Where(prop => prop.propsType <= propsType.reset))
            prop.count = 99;
        var player = TripleEngineData.instance;
        (player.beginChooseOne, player.beginChooseTwo, player.beginChooseThree) = (hand.Range(0, 2), hand.Range(0, 2), hand.Range(0, 2));
    }

    static void Act(Play play, Rng hand)
    {
        if (hand.Range(0, 5) > 0)
        {
            var move = play.Level.GetHintList()[0];
            play.Loop.Swipe(move.jewels![0]!, Play.Way(move.jewels[0]!, move.jewels[1]!));
        }
        else if (play.Level.GetJewelInView(hand.Range(0, play.Level.Columns), hand.Range(0, play.Level.Rows)) is { } jewel)
        {
            play.Loop.processBooster(jewel.column, jewel.row, Boosters[hand.Range(0, Boosters.Length)]);
        }
    }

    static void Pause(Play play)
    {
        play.Loop.GameMode = GameModes.Paused;
        play.World.Run(0.5);
        play.Loop.GameMode = GameModes.Play;
        play.Loop.IsLevelCompleted();
    }
}
