namespace Zintaro.Tests;

/// <summary>Begins anything on a board, whatever else is going on there: a swap, a hit, a booster.</summary>
sealed class ClashHand(Play play)
{
    /// <summary>The special pieces: those with a picture of their own for each colour, and the windmill, which has none.</summary>
    public static readonly powerUpType[] Kinds = [.. Enum.GetValues<powerUpType>()
        .Where(kind => kind == powerUpType.WIND_MILL || (kind != powerUpType.NONE && GameEnumFunc.IsJewelWhichPicInAtlas(kind)))];

    static readonly Actions[] Ways = [Actions.Left, Actions.Right, Actions.Up, Actions.Down];

    /// <summary>How many swaps the board has taken.</summary>
    public int Swaps { get; private set; }

    GameManager Loop => play.Loop;

    Level Level => play.Level;

    /// <summary>Makes some of the plain pieces special ones of any kind.</summary>
    public void Sprinkle(Rng dice, float share)
    {
        foreach (var piece in Loop.poolManager.GetJewels().Where(piece => piece is { IsActive: true, inView: true } && piece.isNormal()))
            if (dice.Value < share)
            {
                var made = piece.SetPowerUp(Draw(Kinds, dice), horizontal: dice.Range(0, 2) == 0) ?? piece;
                // Effects spare a piece that was made just now.
                made.PowerUpTime = double.NegativeInfinity;
            }
    }

    /// <summary>Tells what began; nothing when that can't be done now.</summary>
    public string? Begin(Rng dice)
    {
        // Without a move, only what is on its way can still hit something.
        if (Loop.GameMode != GameModes.Play || (!Loop.HasMoves && play.IsWaiting))
            return null;
        var (cell, way) = (DrawCell(dice), Draw(Ways, dice));
        return dice.Range(0, 10) switch
        {
            0 when Level.GetHintList() is [.., var move] => Swap(move.jewels![0]!, Play.Way(move.jewels[0]!, move.jewels[1]!)),
            1 => Use(Draw(BoosterHand.Names, dice), cell, way),
            2 => MakeMatch(cell, dice),
            3 or 4 => Hit(cell),
            _ => Level.GetJewelInView(cell.x, cell.y) is { } piece ? Swap(piece, way) : Hit(cell),
        };
    }

    static string Name(Qv_Jewel piece) => $"{piece.color} {piece.GetJewelPowerUp()} {piece.column},{piece.row}";

    static T Draw<T>(IReadOnlyList<T> all, Rng dice) => all[dice.Range(0, all.Count)];

    /// <summary>Any cell; as often one with an obstacle, a special piece, or something that others have a claim on; or else one beside it.</summary>
    QvVector2Int DrawCell(Rng dice)
    {
        var cells = (from c in Enumerable.Range(0, Level.Columns) from r in Enumerable.Range(Level.bottom, Level.top - Level.bottom + 1) select new QvVector2Int(c, r)).ToList();
        var groups = new[] { cells, cells.FindAll(HasObstacle), cells.FindAll(IsSpecial), cells.FindAll(IsClaimed) }.Where(group => group.Count > 0).ToList();
        var cell = Draw(Draw(groups, dice), dice);
        return dice.Range(0, 2) == 0 ? cell : new(cell.x + dice.Range(-1, 2), cell.y + dice.Range(-1, 2));

        bool HasObstacle(QvVector2Int it) => Level.GetBlockAtLocationInView(it.x, it.y) is not null;
        bool IsSpecial(QvVector2Int it) => Level.GetJewelInView(it.x, it.y)?.isNormal() == false;
        bool IsClaimed(QvVector2Int it) => QvMapData.Instance.IsJumperLockCell(it.x, it.y)
            || (Level.GetJewelInView(it.x, it.y) is { } piece && StillBoard.Claims(piece).Count > 0);
    }

    string? Swap(Qv_Jewel piece, Actions way)
    {
        var text = $"{Name(piece)} is swapped {way}, with {(Loop.GetActionDestinationJewel(piece, way, out _, out _) is { } other ? Name(other) : "nothing")}";
        if (!Loop.Swipe(piece, way))
            return null;
        Swaps++;
        return text;
    }

    /// <summary>Gives pieces around a cell its colour, as if they had just come down there, and has the board searched as a blast does at its end.</summary>
    string? MakeMatch(QvVector2Int cell, Rng dice)
    {
        if (Level.GetJewelInView(cell.x, cell.y) is not { } piece || !piece.isNormal())
            return null;
        foreach (var (dx, dy) in GameDefine.NEIGHBOR_OFFSET)
            for (var (i, reach) = (1, dice.Range(0, 3)); i <= reach && Level.GetJewelInView(cell.x + i * dx, cell.y + i * dy) is { } other; i++)
                if (other.isNormal() && StillBoard.Claims(other).Count == 0)
                    other.ChangeJewelColor(piece.color);
        EventSystem.Instance.PushEvent(EventNames.PROCESS_MATCH);
        return $"{Name(piece)} gets others of its colour beside it";
    }

    /// <summary>Hits what lies there as a blast does.</summary>
    string? Hit(QvVector2Int cell)
    {
        using var hold = Turn.Hold("blast");
        if (!Level.IsCellLocked(cell.x, cell.y) && Level.GetJewelInView(cell.x, cell.y) is { } piece)
        {
            var text = $"{Name(piece)} is hit";
            piece.OnHit(new JewelHit { isEffectHit = true });
            return text;
        }

        if (Level.GetBlockAtLocationInView(cell.x, cell.y) is not { } block)
            return null;
        var name = $"{block} {cell.x},{cell.y}";
        // No hit gives the squirrel its steps.
        if (block is EleDog squirrel)
            squirrel.AddMoveCount();
        Loop.OnHit(new CellHit(cell.x, cell.y) { powerup = powerUpType.LINE, isEffectHit = true, effectIndex = QvMapData.Instance.GetEffectHitIndex() });
        return $"{name} is hit";
    }

    string? Use(string booster, QvVector2Int cell, Actions way)
    {
        var hasAim = Level.GetBlockAtLocationInView(cell.x, cell.y) is not null || Level.GetJewelInView(cell.x, cell.y) is not null;
        if (!hasAim || !Loop.HasMoves || Turn.Holds(Holding.Hands) || Level.IsBeCover(cell.x, cell.y))
            return null;
        play.Use(booster, cell.x, cell.y, way);
        return $"{booster} {cell.x},{cell.y} {way}";
    }
}
