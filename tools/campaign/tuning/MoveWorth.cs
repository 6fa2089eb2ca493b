using Qv_Game.Triple.AI;

namespace ZintaroTools.Campaign;

/// <summary>What the first match of a move does for the open targets, and for what covers them. It holds for one turn.</summary>
sealed class MoveWorth
{
    /// <summary>A jewel of a colour that is asked for; a hit on what is in the way; on what lies on a target; on a target.</summary>
    const int Jewel = 1, InTheWay = 2, Cover = 4, Target = 6;

    readonly Level _level;
    readonly HashSet<TargetType> _open;
    readonly HashSet<jewelColor> _colours;
    readonly HashSet<Cell> _belowEggs = [];

    public MoveWorth(Level level)
    {
        _level = level;
        _open = [.. level.targetInfoDict.Values.Where(target => !target.IsComplete()).Select(target => target.targetType)];
        _colours =
        [
            .. _open.Select(GameEnumFunc.GetJewelColorByTargetType),
            .. EleManager.Instance.ghostWallList.Where(wall => wall.IsHungry).Select(wall => wall.GetJewelColor()),
            .. EleManager.Instance.rocketGunList.Where(gun => gun.inView).Select(gun => gun.collectColor),
        ];
        _colours.Remove(jewelColor.NONE);
        if (_open.Contains(TargetType.Dragon) && AIOperationStrategy.Instance is var ways)
            _belowEggs.UnionWith(ways.GetFallPosList(ways.GetBirdPosition()).Select(cell => new Cell(cell.x, cell.y)));
    }

    public int Of(Match move)
    {
        // The piece that moves matches in the cell of its partner.
        var pieces = move.Pieces.ToArray().OfType<Qv_Jewel>().ToList();
        var cells = pieces.Skip(1).Select(piece => new Cell(piece.column, piece.row)).ToList();
        pieces.RemoveAt(1);
        var colour = GameEnumFunc.colorStrToEnum(pieces[0].color);
        var bare = cells.Count(cell => !LawnHandle.Instance.HasLawn(cell.C, cell.R));
        return (_colours.Contains(colour) ? Jewel * pieces.Count : 0)
            + (_open.Contains(TargetType.LeavesSpread) && bare < cells.Count ? Target * bare : 0)
            + pieces.Sum(Matched)
            + cells.Sum(cell => Below(cell) + Ropes(cell) + (_level.GetBlockAtLocation(cell.C, cell.R) is null ? 0 : InTheWay))
            + cells.SelectMany(cell => cell.Beside).Except(cells).Sum(cell => Beside(cell, colour));
    }

    int Matched(Qv_Jewel piece) =>
        (piece.IsRandom && _open.Contains(TargetType.Bubble)) || (piece.PowerUp == powerUpType.POW && _open.Contains(TargetType.DogEnd)) ? Target : 0;

    /// <summary>What a match in a cell does for its floor, and for an egg above it.</summary>
    int Below(Cell cell)
    {
        var isIce = QvMapData.Instance.GetUnderGroundAtLocation(cell.C, cell.R) is not null && (_open.Contains(TargetType.Ice)
            || (_open.Contains(TargetType.Penguin) && QvMapData.Instance.GetPenguinCoverAtLocation(cell.C, cell.R).isSet > 0));
        var isSewage = _open.Contains(TargetType.sewage) && SewageHandle.Instance.GetSewageAtLocation(cell.C, cell.R) is not null;
        return (isIce || isSewage ? Target : 0) + (_belowEggs.Contains(cell) ? Target : 0);
    }

    static int Ropes(Cell cell) =>
        InTheWay * cell.Beside.Count(other => QvMapData.Instance.ExistRopeWhichCanBeHitted(new(cell.C, cell.R), new(other.C, other.R)));

    /// <summary>What a match of a colour does to a cell beside it.</summary>
    int Beside(Cell cell, jewelColor colour)
    {
        var piece = _level.GetJewelInView(cell.C, cell.R);
        if (_level.GetBlockAtLocationInView(cell.C, cell.R) is not { } block)
            return piece is { IsFruit: false } && (piece.IsSpecialJewel() || piece.iceShellLevel > 0) ? Hit(piece.itemConfig, cell) : 0;
        if (block is MoverHome or EleRocketGun or EleDog or { itemType: itemType.CHAIN } || !Hurts(colour, block))
            return 0;
        return Hit(block.itemConfig, cell);
    }

    int Hit(N_ItemConfig? obstacle, Cell cell) => IsTarget(obstacle) ? Target
        : Below(cell) > 0 || IsTarget(_level.GetMiddleBlockAtLocation(cell.C, cell.R)?.itemConfig) ? Cover
        : InTheWay;

    bool IsTarget(N_ItemConfig? record) => record is not null && Elements.Of(record) is { } element
        && (_open.Contains(element.Target) || (element.Target == TargetType.fish && _open.Contains(TargetType.FishTank)));

    static bool Hurts(jewelColor colour, Block block) =>
        block is EleCrate { ColorSensitive: true }
            ? GameEnumFunc.colorStrToEnum(block.Object.Tag) == colour
            : AIOperationStrategy.ColorsThatHurt(block)?.Contains(colour) ?? true;
}
