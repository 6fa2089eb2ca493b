namespace VoZurovaRevevo.Triple;

/// <content>Throws for jars, nests and sharks: draws the targets and launches a piece at each.</content>
public sealed partial class LevelEventProcess
{
    const int LilyPadsOfBurst = 3;

    /// <summary>Between the hit that fills a jar or a shark and its burst.</summary>
    const float BeforeBurst = 0.1f;

    const float BeforeFirstJewel = 0.2f, BetweenJewels = 0.02f, BetweenEggs = 0.02f, BetweenLilyPads = 0.3f, LilyPadDelay = 0.03f;

    /// <summary>Where the eggs start, from the nest's own cell.</summary>
    static readonly (int Dx, int Dy)[] EggCells = [(0, 0), (0, 1), (1, 0), (1, 1)];

    public void StartEjectJewelCo(EleTrophy trophy) => StartRoutine(EjectJewel(trophy));

    public IEnumerator<Wait> EjectJewel(EleTrophy trophy)
    {
        using var hold = Turn.Hold(ThrowKind.Jewel.Thrower);
        trophy.WaitEjectJewel = true;
        yield return Wait.Seconds(BeforeBurst);
        trophy.InitHitLevel();

        var hasThrown = false;
        for (var i = 0; i < trophy.ejectNum; i++)
        {
            if (DrawForJar(trophy.Object.Tag) is not { } target)
                continue;
            trophy.PlayAni(EleTrophy.Ejecting);
            if (!hasThrown)
                yield return Wait.Seconds(BeforeFirstJewel);
            if (ThrownPiece.Take(ThrowKind.Jewel, target) is not { } piece)
                continue;
            hasThrown = true;
            piece.Object.Get<Qv_TrophyJewel>()!.SetPic(trophy.Object.Tag);
            StartRoutine(piece.Fly(trophy.column, trophy.row, delay: 0, trophy.EjectComplete(piece)));
            yield return Wait.Seconds(BetweenJewels);
        }

        if (!hasThrown)
            yield return Wait.Run(CheckTrophyEject(trophy, hold));
    }

    public IEnumerator<Wait> EjectBirdsEgg(int column, int row)
    {
        using var hold = Turn.Hold(ThrowKind.Egg.Thrower);
        using var targets = new DrawnTargets(GameManager.current!.level);
        targets.Draw(EggCells.Length, nearSpawners: true);

        var hasThrown = false;
        for (var i = 0; i < EggCells.Length; i++)
        {
            foreach (var wait in targets.DrawUntilFound(EggCells.Length - i, nearSpawners: true))
                yield return wait;
            if (GetEjectTarget(targets) is not { } target)
                break;
            if (ThrownPiece.Take(ThrowKind.Egg, target) is not { } piece)
                continue;
            hasThrown = true;
            StartRoutine(piece.Fly(column + EggCells[i].Dx, row + EggCells[i].Dy, (i + 1) * BetweenEggs, EjectComplete(piece)));
        }

        if (!hasThrown)
            yield return Wait.Run(Check(hold));
    }

    /// <summary>Throws no more pads than the level still needs. When it needs none, the shark stays full and takes no more hits.</summary>
    public IEnumerator<Wait> EjectLilipad(EleTrophyShark shake, int column, int row, int num)
    {
        using var hold = Turn.Hold(ThrowKind.LilyPad.Thrower);
        if (AllLilyPadsHaveLanded)
        {
            yield return Wait.Run(Check(hold));
            yield break;
        }

        yield return Wait.Seconds(BeforeBurst);
        shake.InitHitLevel();
        using var targets = new DrawnTargets(GameManager.current!.level);
        targets.Draw(num, nearSpawners: false);

        var hasThrown = false;
        for (var i = 0; i < num && !ItemStatistics.IsLilipadEnough(); i++)
        {
            foreach (var wait in targets.DrawUntilFound(num - i, nearSpawners: false))
                yield return wait;
            if (ItemStatistics.IsLilipadEnough() || GetEjectTarget(targets) is not { } target)
                break;
            if (ThrownPiece.Take(ThrowKind.LilyPad, target) is { } piece)
            {
                hasThrown = true;
                // A pad in the air counts as one that has come.
                ItemStatistics.ChangeCacheCount(itemType.LILIPAD, 1, 0);
                piece.Object.Get<EleLilipadFly>()!.SetLevel(shake.HitPoints);
                StartRoutine(piece.Fly(column, row, LilyPadDelay, EjectLilipadComplete(shake.HitPoints, piece)));
            }

            yield return Wait.Seconds(BetweenLilyPads);
        }

        targets.Dispose();
        if (!hasThrown)
            yield return Wait.Run(Check(hold));
    }

    /// <summary>Ends a throw in the next step: gives back the ticket of a piece that has landed, or of a burst that threw none.</summary>
    public static IEnumerator<Wait> Check(TurnHold hold)
    {
        yield return Wait.Frame;
        ThrownPiece.LetTurnGoOn(hold);
    }

    /// <summary>Takes the next target that is still there out of a draw; null when there is none.</summary>
    internal static ThrowTarget? GetEjectTarget(DrawnTargets drawn) => drawn.TakeNext();

    public static Vector3 GetBezierPoint(float t, Vector3 start, Vector3 center, Vector3 end) =>
        GameManagerSplit.GetBezierPoint(t, start, center, end);

    public static IEnumerator<Wait> CheckTrophyEject(EleTrophy trophy, TurnHold hold) => trophy.Check(hold);

    /// <summary>For testers: whether a jewel or a cell waits for a thrown piece. The first one is named in the log.</summary>
    public static bool IsEjecting()
    {
        var level = GameManager.current!.level;
        for (var column = 0; column < level.Columns; column++)
        {
            for (var row = 0; row < level.Rows; row++)
            {
                if (level.GetJewelInView(column, row) is { IsEjecting: true } jewel)
                    jewel.PrintInfo("IsEjecting true");
                else if (level.GetTrophyRejectFlag(column, row))
                    DebugWrap.Log($"reject true, column = {column}, row = {row}");
                else
                    continue;
                return true;
            }
        }

        return false;
    }

    void HearThrows(string cmd, object? p)
    {
        switch (cmd)
        {
            case EventNames.EVENT_EJECT_JEWEL when p is EleTrophy jar:
                StartEjectJewelCo(jar);
                break;
            case EventNames.EVENT_EJECT_BIRDEGG when AtCell.Read(p) is var (column, row):
                StartRoutine(EjectBirdsEgg(column, row));
                break;
            case EventNames.EVENT_EJECT_LILIPAD when ThrowerAtCell.Read(p) is (EleTrophyShark shark, var column, var row):
                StartRoutine(EjectLilipad(shark, column, row, LilyPadsOfBurst));
                break;
            default:
                Payloads.Unread(cmd, p);
                break;
        }
    }

    /// <summary>A jewel of another colour, or else an empty cell.</summary>
    static ThrowTarget? DrawForJar(string color)
    {
        var board = QvMapData.Instance;
        if (board.GetRandomNonePowerUpJewelList2(1, color) is [{ } jewel])
            return ThrowTarget.Mark(jewel);
        var cells = new QvVector2Int[1];
        return board.GetRandomEmptyCell(1, cells) ? ThrowTarget.Reserve(cells[0]) : null;
    }
}
