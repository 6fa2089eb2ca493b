namespace VoZurovaRevevo.Triple;

/// <content>Pairs that go off where they are.</content>
public static partial class SwipJewelUtil
{
    const float BetweenRowsAndColumns = 0.4f, ShakeTime = 0.3f, AfterBlast = 0.1f;

    /// <summary>A whole row and a whole column, whichever way the two lay.</summary>
    static IEnumerator<Wait> SwipTwoLine(Qv_Jewel jewel, Qv_Jewel target)
    {
        Loop.OnValidSwipe();
        var hit = HitWith(jewel, target);
        target.Horizontal = !jewel.Horizontal;
        target.OnHit(hit with { target = jewel });
        jewel.ResetPowerUp();
        EngineEventProcess.StartLineexplosion(new LineBlast(target.column, target.row, jewel.Horizontal)
        {
            jewel = jewel,
            IsLeavesSpread = hit.IsLeavesSpread,
            eff = QvGameEffect.AddSilverBeams(target.column, target.row, jewel.Horizontal, jewel.color, SoundOn: false),
        });
        // In its light nobody sees that one of them is a plain jewel now.
        QvGameEffect.Show(Blasts.Crossing, target.column, target.row);
        yield break;
    }

    /// <summary>One bomb that reaches further. The partner is a plain jewel beside it.</summary>
    static IEnumerator<Wait> SwipTwoBomb(Qv_Jewel jewel, Qv_Jewel target)
    {
        Loop.OnValidSwipe();
        var hit = HitWith(jewel, target);
        var (from, to) = (new DropLocation(jewel.column, jewel.row), new DropLocation(target.column, target.row));
        jewel.PutAt(to.column, to.row);
        target.PutAt(from.column, from.row);
        jewel.PowerUp = powerUpType.COMBIN_BOMB;
        target.ResetPowerUp();
        // The partner went to the other cell unseen. Should the blast spare it, it appears there afterwards.
        target.PlayAppearAni(QvGameEffect.FuseOfCombinedBomb + AfterBlast);
        jewel.OnHit(hit);
        yield break;
    }

    /// <summary>A wave over all that is shown.</summary>
    static IEnumerator<Wait> SwipTwoWindmill(Qv_Jewel jewel, Qv_Jewel target)
    {
        Loop.OnValidSwipe();
        target.OnHit(HitWith(jewel, target) with { target = jewel, powerup = jewel.PowerUp, orbSelectColor = jewel.color });
        yield break;
    }

    /// <summary>Three rows and then three columns. The move counts when the first go off.</summary>
    static IEnumerator<Wait> SwipBoomAndLine(Qv_Jewel jewel, Qv_Jewel target)
    {
        using var hold = Turn.Hold("bomb and line", Holding.Pieces | Holding.Hands);
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_HINTMAN_UNGRAYALL);
        var carriesLawn = GameManager.CarriesLawn(jewel, target);
        var color = (jewel.PowerUp == powerUpType.LINE ? jewel : target).color;
        var (c, r) = (target.column, target.row);
        var circling = Compose(jewel, target);
        foreach (var piece in (Qv_Jewel[])[target, jewel])
        {
            // What lies on the pieces is hit now. They themselves go at the end, whatever hits them until then.
            piece.ResetPowerUp();
            piece.isdestroyed = piece.isBusing = true;
            piece.showCollectMissionEffect = false;
            Loop.OnHit(new CellHit(piece.column, piece.row) { IsLeavesSpread = carriesLawn });
        }

        // As plain pieces they have their pictures back, which would be seen below the two that circle.
        HidePictures(jewel, target);
        yield return circling;
        QvGameEffect.Show("BombExplosion_baozha", c, r);
        Loop.OnValidSwipe();
        Sweep(horizontal: true);
        yield return Wait.Seconds(BetweenRowsAndColumns);
        yield return Wait.End(Sweep(horizontal: false));
        TakeAway(target);
        TakeAway(jewel);

        Routine Sweep(bool horizontal)
        {
            Loop.ShowShock(Shock.BombAndLine, c, r);
            Loop.ShakeByTweenEffect(ShakeTime, ignoreWaitTime: true);
            return Loop.HintThreeLines(color, c, r, horizontal, carriesLawn);
        }
    }
}
