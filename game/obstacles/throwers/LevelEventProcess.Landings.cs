namespace VoZurovaRevevo.Triple;

/// <content>Turns the eggs and lily pads that arrive into pieces of the board.</content>
public sealed partial class LevelEventProcess
{
    const int EggId = 128;

    /// <summary>Only then may a shark stop for good: a pad in the air may yet find no cell, and must be thrown again.</summary>
    static bool AllLilyPadsHaveLanded => ItemStatistics.GetCountInGame(itemType.LILIPAD, 0) >= ItemStatistics.lilipadLevelNeed;

    public static IEnumerator<Wait> EjectComplete(ThrownPiece egg)
    {
        egg.Object.Get<Qv_TrophyJewel>()!.ToTarget(Qv_TrophyJewel.AsEgg);
        ResetReject(egg.Target);
        yield return Wait.Run(Landing.Run(egg, PutEgg));
        yield return Wait.Run(EndLanding(egg));
    }

    public static IEnumerator<Wait> EjectLilipadComplete(int lilipadLev, ThrownPiece pad)
    {
        ResetReject(pad.Target);
        yield return Wait.Run(Landing.Run(pad, (column, row) => AddElePlaying.Instance.AddPiece(itemType.LILIPAD, column, row, lilipadLev)));
        ItemStatistics.ChangeCacheCount(itemType.LILIPAD, -1, 0);
        yield return Wait.Run(EndLanding(pad));
        if (AllLilyPadsHaveLanded)
            Events.PushSynchronizationEvent(EventNames.EVENT_SHARK_LILIPAD_ENOUGH);
    }

    public static void ResetReject(ThrowTarget target) => target.Release();

    static IEnumerator<Wait> EndLanding(ThrownPiece piece)
    {
        piece.Hide();
        if (!Turn.Holds(Holding.Pieces))
            Events.PushEvent(EventNames.PROCESS_MATCH);
        return Check(piece.Hold);
    }

    /// <summary>The egg is not counted as one that came into the game, so the spawners still drop all of theirs.</summary>
    static void PutEgg(int column, int row)
    {
        if (PoolManager.Instance.GetPooledFruit(N_ItemConfigs.Instance.GetItemConfig(EggId)) is not { } egg)
            return;
        Events.PushEvent(EventNames.EVENT_LEVEL_ADDFRUIT, egg);
        egg.Object.Active = true;
        egg.UpdatePic();
        egg.PutAt(column, row);
        egg.PlayScaleAni();
    }
}
