using System.Collections.Immutable;

namespace Qv_Game.Triple.AI;

/// <summary>Finds candidates among the possible moves; here those beside an obstacle.</summary>
/// <remarks>A move holds the piece that moves, then the one whose cell it takes, then the rest of the match.</remarks>
public sealed partial class AIOperationStrategy : Singleton<AIOperationStrategy>
{
    const int NearElement = 1000;

    /// <summary>The lengths of a move that swaps two pieces which act together, and of the shortest that makes a match.</summary>
    const int Pair = 2, ShortestMatch = 4;

    static readonly ImmutableArray<QvVector2Int> Sides = [new(-1, 0), new(1, 0), new(0, -1), new(0, 1)];

    static QvMapData Board => QvMapData.Instance;

    static QvMapDataDelegate Hooks => QvMapDataDelegate.Instance;

    /// <summary>The cells of all elements of a kind, and those of all other blocks.</summary>
    public List<AIAttackPosInfo> GetElePosition(itemType t)
    {
        var found = new List<AIAttackPosInfo>();
        foreach (var cell in AllCells())
        {
            if (JewelAt(cell) is { } jewel && jewel.itemConfig?.itemType == t)
                found.Add(new(cell, jewel.PowerUp == powerUpType.CASE ? [GameEnumFunc.colorStrToEnum(jewel.color)] : null));
            if (Hooks.Level_GetBlockAtLocation(cell.x, cell.y) is not { } block)
                continue;

            var anchor = new QvVector2Int(block.column, block.row);
            if (block.itemConfig is { } record && record.itemType == t)
                foreach (var part in record.GetNeedsGirds())
                    found.Add(new(Beside(anchor, new(part.Dx, part.Dy)), ColorsThatHurt(block)));
            else
                found.Add(new(anchor));
        }

        return found;
    }

    /// <summary>The longest move beside any of those cells.</summary>
    public AIMatchInfo? FindMatchNearEle(itemType type, List<Match> matchList)
    {
        var near = GetElePosition(type).SelectMany(place => FindMatchNearPos(place.pos, matchList, place.colorlist));
        return Candidate(near.MaxBy(static move => move.length), NearElement);
    }

    /// <inheritdoc cref="FindMatchNearEle"/>
    public AIMatchInfo? AIOperationStrategy1(itemType type, List<Match> matchList) => FindMatchNearEle(type, matchList);

    /// <summary>The moves that end on a cell or match beside it; only those of the colours, if any are given.</summary>
    public List<Match> FindMatchNearPos(QvVector2Int pos, List<Match> matchList, List<jewelColor>? colorList) =>
        matchList.FindAll(move => move.length > 0 && HasColor(move, colorList) && IsNear(move, pos));

    /// <summary>The cells beside those in which a move matches.</summary>
    public List<QvVector2Int> FindMatchNearPos(Match m) =>
        [.. MatchedCells(m).SelectMany(static cell => Sides.Select(side => Beside(cell, side))).Distinct()];

    static bool HasColor(Match move, List<jewelColor>? colors) =>
        colors is null or [] || (Slot(move, 0) is { } moved && colors.Contains(GameEnumFunc.colorStrToEnum(moved.color)));

    /// <summary>Asked for each pair of obstacle and move, so it measures distances and lists no cells.</summary>
    static bool IsNear(Match move, QvVector2Int cell)
    {
        for (var slot = 1; Slot(move, slot) is { } piece; slot++)
        {
            var distance = Math.Abs(piece.column - cell.x) + Math.Abs(piece.row - cell.y);
            if (distance == 1 || (distance == 0 && slot == 1))
                return true;
        }

        return false;
    }

    /// <summary>Null for an obstacle that does not ask for colours.</summary>
    public static List<jewelColor>? ColorsThatHurt(Block block) => block switch
    {
        EleFishTank tank => [tank.curColor],
        EleBigWindmill windmill => windmill.GetAllUnCompleteColor(),
        EleFlower flower => flower.GetUnLightedColor(),
        _ => null,
    };

    static AIMatchInfo? Candidate(Match? move, int score = 0) => move is null ? null : new(move, score);

    static Qv_Jewel? Slot(Match move, int slot) => slot < move.length ? move.jewels![slot] : null;

    /// <summary>The pieces that stand where the match will be, first the one that gives way.</summary>
    static IEnumerable<Qv_Jewel> Matched(Match move) => (move.jewels ?? []).Take(move.length).Skip(1).OfType<Qv_Jewel>();

    static IEnumerable<QvVector2Int> MatchedCells(Match move) => Matched(move).Select(CellOf);

    static QvVector2Int CellOf(Qv_Jewel piece) => new(piece.column, piece.row);

    static QvVector2Int Beside(QvVector2Int cell, QvVector2Int offset) => new(cell.x + offset.x, cell.y + offset.y);

    /// <summary>The piece of a cell, also under a cover.</summary>
    static Qv_Jewel? JewelAt(QvVector2Int cell) => Hooks.PoolManager_GetJewelAtCoordination(cell.x, cell.y, false);

    static IEnumerable<QvVector2Int> AllCells()
    {
        for (var column = 0; column < Board.col; column++)
            for (var row = 0; row < Board.row; row++)
                yield return new(column, row);
    }
}
