namespace VoZurovaRevevo.Triple;

/// <content>Plays matches out: gathers their pieces, sets the special ones off, breaks the others and makes the new special piece.</content>
public sealed partial class GameManager
{
    /// <summary>Matches that follow each other faster count as one step of a combo.</summary>
    public const float comboCount_INTERVAL = 0.2f;

    /// <summary>Pauses between the phases, so that the player can follow.</summary>
    const float BeforePlainHits = 0.1f, AfterBombs = 0.4f, AfterGathering = 0.05f, BeforeNewPowerUp = 0.1f;

    /// <summary>Pieces gather a little slower than the tunable says.</summary>
    const float GatheringFactor = 1.5f;

    float comboCount_timer;

    /// <summary>Whether the last swap went sideways; the line blaster that it makes lies that way too.</summary>
    public bool LastMoveVertical { get; private set; }

    /// <summary>Changes with each match, and so do the ways of the lines that a won level gives away.</summary>
    public bool LastSilverVertical { get; set; }

    /// <summary>Searches the board, whatever else goes on, and plays the best match out.</summary>
    public void CheckProcessMatch() => ProcessMatch(level.FindBestMatch("", ""));

    /// <summary>Plays a match out. When there is none and the board is still, the turn comes to its end.</summary>
    public void ProcessMatch(Match match)
    {
        if (Turn.Holds(Holding.Matches))
            return;
        IsLanded = false;
        if (match.length > 0)
        {
            StartProcessMatchWait2Co(match);
            return;
        }

        allowHint = true;
        IsLanded = poolManager.AllJewelsLanded();
        if (!Board.isLanded || Turn.IsHeld)
            return;
        // What was forgotten may match.
        if (EndForgotten() && level.FindBestMatch("", "") is { length: > 0 } found)
            StartProcessMatchWait2Co(found);
        else
            EndTurn();
    }

    /// <summary>Begins to play a match out, unless one of its pieces is no longer where it was: the next search finds what is left.</summary>
    public void StartProcessMatchWait2Co(Match match)
    {
        if (match.length == 0)
        {
            ProcessMatch(match);
            return;
        }

        // The match of a swap does not wait for blasts elsewhere, or another piece would become the special one.
        if (conveyoringCount > 0 || !CheckMatch(match))
            return;
        foreach (var jewel in match.Pieces)
            if (jewel is not { swiping: false, isdestroyed: false, inMatch: false } || !(jewel.IsLanded || jewel.IsBouncing))
                return;
        IsLanded = false;
        StartRoutine(ProcessMatchWait2(match));
    }

    /// <summary>Whether all pieces of a match are still in use.</summary>
    static bool CheckMatch(Match match)
    {
        foreach (var jewel in match.Pieces)
            if (jewel is not { IsActive: true })
                return false;
        return true;
    }

    IEnumerator<Wait> ProcessMatchWait2(Match match)
    {
        using (Turn.Hold("match"))
        {
            foreach (var jewel in match.Pieces)
            {
                jewel!.inMatch = true;
                jewel.match = match;
            }

            try
            {
                // The dye itself asks for the match again. Whoever searched before would find parts of it.
                if (FireDyes(match))
                    yield break;
                yield return Wait.Run(PlayOut(match));
            }
            finally
            {
                foreach (var jewel in match.Pieces)
                    LetGo(jewel!, match);
            }
        }

        CheckProcessMatch();
    }

    /// <summary>Takes the marks of a match off a piece, unless it broke meanwhile and is back as another.</summary>
    static void LetGo(Qv_Jewel jewel, Match match)
    {
        if (jewel.match != match)
            return;
        jewel.match = null;
        jewel.IsPoweruping = false;
        if (jewel.isdestroyed)
            return;
        jewel.inMatch = jewel.isToghtering = jewel.isDyeChanged = false;
        if (!jewel.IsLanded || jewel.IsAtItsCell || jewel.swiping)
            return;
        // It was gathered with the others, and then ice or a chain took the hit for it.
        jewel.Object.StopTweens();
        jewel.PutAt(jewel.column, jewel.row);
    }

    /// <summary>A free dye that is to become something else fires first; when it has, it asks for the match again.</summary>
    bool FireDyes(Match match)
    {
        if (GameMode is GameModes.LevelCleared or GameModes.ShowTime || !IsMatchHaveDyeAndWillBePowerUp(match))
            return false;
        foreach (var jewel in match.Pieces)
            if (jewel!.PowerUp == powerUpType.DYE)
                jewel.OnHit(Hit(match) with { dontDestory = true, powerup = match.powerUp, horizontal = LastMoveVertical });
        return true;
    }

    /// <summary>Whether two pieces could stand in one match.</summary>
    public static bool IsJewelMatch(Qv_Jewel? a, Qv_Jewel? b) =>
        a is { isdestroyed: false } && b is { isdestroyed: false } && a.color == b.color && a.IsMatchable() && b.IsMatchable();

    static bool IsMatchHaveDyeAndWillBePowerUp(Match match)
    {
        foreach (var jewel in match.Pieces)
            if (jewel!.PowerUp == powerUpType.DYE && jewel.id == match.powerUpId)
                return !jewel.IsLocked();
        return false;
    }

    static JewelHit Hit(Match match) => new() { IsLeavesSpread = match.IsLeavesSpread };

    IEnumerator<Wait> PlayOut(Match match)
    {
        CountCombo();
        LastSilverVertical = !LastSilverVertical;
        match.IsLeavesSpread |= CarriesLawn(match);
        var makes = GameMode == GameModes.LevelCleared ? powerUpType.NONE : match.powerUp;
        Qv_Jewel? chosen = null;
        List<Qv_Jewel> plain = [], special = [];
        foreach (var jewel in match.Pieces)
        {
            jewel!.HideTipes();
            if (makes != powerUpType.NONE && jewel.id == match.powerUpId)
            {
                chosen = jewel;
                continue;
            }

            jewel.isToghtering = true;
            (jewel.PowerUp == powerUpType.NONE ? plain : special).Add(jewel);
        }

        if (chosen is not null)
        {
            chosen.IsPoweruping = true;
            jewelDropManager.DelPowerUpNeedDrop(makes);
        }
        else if (plain.Count == 0 && !special.Exists(static jewel => IsFreeBomb(jewel) || IsProcessMatchPowerUp(jewel)))
        {
            // Nothing else breaks here, and the same match would be found for ever.
            special.ForEach(jewel => Fire(jewel, Hit(match)));
            yield break;
        }

        var struck = new List<int>();
        var chosenHit = Hit(match) with { dontDestory = true, powerup = makes, horizontal = LastMoveVertical, IsProcessMatchBomb = true };
        var hadBomb = FireAll(chosen, special, IsFreeBomb, chosenHit, struck);
        if (hadBomb)
        {
            yield return Wait.Seconds(AfterBombs);
            // One that the bomb broke may be back already, as a new piece that falls.
            plain.RemoveAll(static jewel => !jewel.isToghtering);
        }

        if (chosen is not null)
        {
            Gather(plain, chosen);
            yield return Wait.Seconds(AfterGathering);
        }

        if (!FireAll(chosen, special, IsProcessMatchPowerUp, chosenHit, struck) || hadBomb)
        {
            foreach (var jewel in plain)
                if (!jewel.IsLocked())
                    jewel.SetJewelTogetherAni2();
            yield return Wait.Seconds(BeforePlainHits);
        }

        CollectForMission(plain);
        foreach (var jewel in plain)
            Fire(jewel, Hit(match) with { ShowCrush = chosen is null, skipNeighborPos = struck });
        yield return Wait.Frame;

        if (chosen is null)
            yield break;
        chosen.SetChosen(false);
        if (chosen.PowerUp != powerUpType.NONE)
            yield return Wait.Seconds(BeforeNewPowerUp);
        // Something may have taken it off the board meanwhile.
        if (chosen.column < 0)
            yield break;
        chosen.isToghtering = false;
        OnHit(new CellHit(chosen.column, chosen.row) { jewel = chosen, neighbors = true, IsLeavesSpread = match.IsLeavesSpread, IsSetPowerUp = makes });
        yield return Wait.Seconds(Engine.Instance.engineConfig.jewelMoveConfig.waitTimeAfterTogether);
    }

    void CountCombo()
    {
        if (comboCount_timer > 0)
            return;
        comboCount_timer = comboCount_INTERVAL;
        Events.PushSynchronizationEvent(EventNames.EVENT_AUDIO_JEWEL_COMBO, ++Board.ComboCount);
    }

    bool CarriesLawn(Match match)
    {
        var hooks = QvMapDataDelegate.Instance;
        if (hooks.GetLeavesSpreadNumHander() == 0)
            return false;
        foreach (var jewel in match.Pieces)
            if (hooks.GetLeavesSpreadAtLocationHander(level, jewel!.column, jewel.row))
                return true;
        return false;
    }

    static bool IsFreeBomb(Qv_Jewel jewel) => jewel.PowerUp == powerUpType.BOMB && !jewel.IsLocked();

    /// <summary>Whether a special piece goes off together with the plain ones of its match. A free bomb goes off before them.</summary>
    static bool IsProcessMatchPowerUp(Qv_Jewel jewel) => jewel.PowerUp switch
    {
        powerUpType.LINE or powerUpType.MISSILE or powerUpType.POW or powerUpType.DARTS or powerUpType.FLYTNT => true,
        powerUpType.BOMB => jewel.IsLocked(),
        _ => false,
    };

    /// <summary>Sets off the special pieces of one sort and notes the cells that they will strike; false when there are none.</summary>
    bool FireAll(Qv_Jewel? chosen, List<Qv_Jewel> special, Predicate<Qv_Jewel> sort, in JewelHit chosenHit, List<int> struck)
    {
        var any = chosen is not null && sort(chosen);
        if (any)
            chosen!.OnHit(chosenHit);
        foreach (var jewel in special)
        {
            if (!sort(jewel))
                continue;
            any = true;
            struck.AddRange(GetHitPos(jewel));
            Fire(jewel, new JewelHit { IsLeavesSpread = chosenHit.IsLeavesSpread, IsProcessMatchBomb = true });
        }

        return any;
    }

    static void Fire(Qv_Jewel jewel, in JewelHit hit)
    {
        // One that broke meanwhile may be back as another piece.
        if (!jewel.isToghtering)
            return;
        jewel.isToghtering = false;
        jewel.SetAllowMove(true, record: false);
        if (jewel.IsActive)
            jewel.OnHit(hit);
    }

    /// <summary>The middle of cells in a row or a column; of others the first, and -1, -1 when there are none.</summary>
    public static QvVector2Int GetMiddlePos(List<QvVector2Int> cells)
    {
        if (cells.Count == 0)
            return new QvVector2Int(-1, -1);
        var first = cells[0];
        if (cells.Exists(cell => cell.x != first.x) && cells.Exists(cell => cell.y != first.y))
            return first;
        var inOrder = cells.OrderBy(static cell => cell.x).ThenBy(static cell => cell.y);
        return inOrder.ElementAt(cells.Count / 2);
    }

    /// <summary>Shows once what the pieces of a match count for the mission of the day.</summary>
    static void CollectForMission(List<Qv_Jewel> plain)
    {
        var cells = new List<QvVector2Int>();
        foreach (var jewel in plain)
            if (jewel.IsActive && jewel.TakeMissionItem())
                cells.Add(new QvVector2Int(jewel.column, jewel.row));
        if (cells.Count == 0)
            return;
        var middle = GetMiddlePos(cells);
        Events.PushEvent(EventNames.EVENT_SHOW_COLLECTMISSION_EFFECT, middle.x, middle.y, cells.Count);
    }

    /// <summary>Draws the plain pieces into the one that becomes special.</summary>
    void Gather(List<Qv_Jewel> plain, Qv_Jewel chosen)
    {
        var seconds = Engine.Instance.engineConfig.jewelMoveConfig.togetherTime * GatheringFactor;
        QvGameEffect.Show("synthesisMainJewelStart", chosen.column, chosen.row);
        chosen.SetChosen(chosen.PowerUp == powerUpType.NONE);
        var collected = chosen.PowerUp == powerUpType.NONE && chosen.TakeMissionItem() ? 1 : 0;
        foreach (var jewel in plain)
        {
            if (jewel.IsLocked())
                continue;
            jewel.SetAllowMove(false, record: false);
            jewel.SetJewelTogetherAni();
            jewel.Object.MoveTo(new Vector2(chosen.column, chosen.row), seconds).Ease(Ease.InQuad);
            if (jewel.TakeMissionItem())
                collected++;
        }

        if (collected > 0)
            Events.PushEvent(EventNames.EVENT_SHOW_COLLECTMISSION_EFFECT, chosen.column, chosen.row, collected);
    }
}
