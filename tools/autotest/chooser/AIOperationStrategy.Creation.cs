using System.Collections.Immutable;
using static VoZurovaRevevo.GameEnum.powerUpType;

namespace Qv_Game.Triple.AI;

/// <content>Moves that make special pieces. All of it is estimated from the move and the gravity; nothing is played.</content>
public sealed partial class AIOperationStrategy
{
    /// <summary>Up to this score, every second time a move beside an obstacle is preferred.</summary>
    const int Modest = 300;

    /// <summary>How far to each side of the moved piece its line is counted.</summary>
    const int LineReach = 5;

    static readonly QvVector2Int Nowhere = new(-1, -1);

    static readonly ImmutableArray<QvVector2Int> SQUARE_OFFSET_RIGHT_UP = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)];
    static readonly ImmutableArray<QvVector2Int> SQUARE_OFFSET_RIGHT_DOWN = [new(0, 0), new(1, 0), new(1, -1), new(0, -1)];
    static readonly ImmutableArray<QvVector2Int> SQUARE_OFFSET_LEFT_UP = [new(0, 0), new(-1, 0), new(-1, 1), new(0, 1)];
    static readonly ImmutableArray<QvVector2Int> SQUARE_OFFSET_LEFT_DOWN = [new(0, 0), new(0, -1), new(-1, -1), new(-1, 0)];

    /// <summary>What a new special piece scores by itself, and beside each kind that is there already.</summary>
    static CreationScores? ScoresOf(powerUpType made) => made switch
    {
        LINE => new(Alone: 280, Line: 0, Bomb: 0, Windmill: 490, Missile: 440),
        BOMB => new(Alone: 290, Line: 0, Bomb: 0, Windmill: 470, Missile: 450),
        MISSILE => new(Alone: 300, Line: 390, Bomb: 410, Windmill: 480, Missile: 430),
        WIND_MILL => new(Alone: 380, Line: 400, Bomb: 420, Windmill: 500, Missile: 460),
        _ => null,
    };

    /// <summary>The best move that makes a special piece.</summary>
    public AIMatchInfo? AIOperationStrategy3(itemType t, List<Match> matchList)
    {
        var best = AIMatchInfo.Best([.. GetAIMatchInfoListWithPowerUpJewel(matchList), .. GetAIMatchInfoNearPowerUpJewelList(matchList)]);
        var prefersObstacle = AIMoveManager.Instance.Random.Range(0, 2) == 1;
        return prefersObstacle && best is { score: <= Modest } ? FindMatchNearEle(t, matchList) ?? best : best;
    }

    public List<AIMatchInfo> GetAIMatchInfoListWithPowerUpJewel(List<Match> matchList) =>
        [.. matchList.Select(GetAIMatchInfoWithPowerUpJewel).OfType<AIMatchInfo>()];

    public AIMatchInfo? GetAIMatchInfoWithPowerUpJewel(Match match) =>
        ScoresOf(GetPowerUpOfMatch(match)) is { } scores ? new(match, scores.Alone) : null;

    public List<AIMatchInfo> GetAIMatchInfoNearPowerUpJewelList(List<Match> matchList) =>
        [.. matchList.Select(GetAIMatchInfoNearPowerUpJewel).OfType<AIMatchInfo>()];

    /// <summary>The move, if its special piece comes to rest beside another.</summary>
    public AIMatchInfo? GetAIMatchInfoNearPowerUpJewel(Match match)
    {
        if (GetEmptyPosListAfterTheMatch(match) is not [_, ..] emptied)
            return null;
        var made = GetPowerUpPos(match);
        var rest = GetPowerUpPosAfterTheDrop(made, emptied);
        var neighbours = GetPowerUpJewelAroundPos(rest, ModifyTheEmptyPositionList(made, rest, emptied));
        return neighbours.Count == 0 ? null : CreateAIMatchInfoBySurrounding(match, GetPowerUpOfMatch(match), neighbours);
    }

    public powerUpType GetPowerUpOfMatch(Match m) =>
        m.length < ShortestMatch && m.priority != Match.matchPriority.powerUp ? NONE : GetPowerUpTypeOfVector2IntList([.. MatchedCells(m)]);

    /// <summary>What a match makes, judged by the lines through its first cell.</summary>
    public powerUpType GetPowerUpTypeOfVector2IntList(List<QvVector2Int> posList)
    {
        if (posList.Count < 4)
            return NONE;
        var start = posList[0];
        var across = 1 + posList.Count(cell => cell.y == start.y && Math.Abs(cell.x - start.x) is > 0 and <= LineReach);
        var upright = 1 + posList.Count(cell => cell.x == start.x && Math.Abs(cell.y - start.y) is > 0 and <= LineReach);
        if (across is 3 or 4 && upright is 3 or 4)
            return BOMB;
        return (across + upright - 1) switch
        {
            >= 5 => WIND_MILL,
            4 => LINE,
            _ => CanMatchMissile(start, posList) ? MISSILE : NONE,
        };
    }

    /// <summary>Whether the cells hold a square with a corner at the start.</summary>
    public bool CanMatchMissile(QvVector2Int startPos, List<QvVector2Int> posList) =>
        CanMatchMissileOneDir(startPos, posList, SQUARE_OFFSET_RIGHT_UP)
        || CanMatchMissileOneDir(startPos, posList, SQUARE_OFFSET_RIGHT_DOWN)
        || CanMatchMissileOneDir(startPos, posList, SQUARE_OFFSET_LEFT_UP)
        || CanMatchMissileOneDir(startPos, posList, SQUARE_OFFSET_LEFT_DOWN);

    public bool CanMatchMissileOneDir(QvVector2Int startPos, List<QvVector2Int> posList, ImmutableArray<QvVector2Int> offset) =>
        offset.All(step => posList.Contains(Beside(startPos, step)));

    /// <summary>Where the special piece is made; (-1, -1) for a move without a match.</summary>
    public QvVector2Int GetPowerUpPos(Match m) => m.length >= ShortestMatch && Slot(m, 1) is { } piece ? CellOf(piece) : Nowhere;

    /// <summary>The cells that a move empties around its special piece; none if it makes none.</summary>
    public List<QvVector2Int> GetEmptyPosListAfterTheMatch(Match m)
    {
        var made = GetPowerUpPos(m);
        return made == Nowhere || GetPowerUpOfMatch(m) == NONE ? [] : [.. MatchedCells(m).Where(cell => cell != made)];
    }

    public QvVector2Int GetPowerUpPosAfterTheDrop(QvVector2Int powerUpPos, List<QvVector2Int> emptyPosList) =>
        Chain(powerUpPos, static node => node.next).TakeWhile(emptyPosList.Contains).LastOrDefault(powerUpPos);

    /// <summary>The empty cells when the special piece has fallen from one cell to another.</summary>
    public List<QvVector2Int> ModifyTheEmptyPositionList(QvVector2Int before, QvVector2Int after, List<QvVector2Int> emptyPosList) =>
        [before, .. emptyPosList.Where(cell => cell != after)];

    /// <summary>The special pieces that will stand beside a cell.</summary>
    public List<powerUpType> GetPowerUpJewelAroundPos(QvVector2Int pos, List<QvVector2Int> emptyPosList) =>
    [
        .. Sides.Select(side => GetJewelAtPosition(Beside(pos, side), emptyPosList)?.PowerUp ?? NONE)
            .Where(static kind => kind is LINE or MISSILE or WIND_MILL or BOMB),
    ];

    /// <summary>The piece that will stand in a cell: its own, or the next above the empty ones.</summary>
    public Qv_Jewel? GetJewelAtPosition(QvVector2Int pos, List<QvVector2Int> emptyPosList)
    {
        foreach (var cell in Chain(pos, static node => node.pre).Prepend(pos))
            if (!emptyPosList.Contains(cell))
                return Hooks.PoolManager_GetJewelAtCoordinationInView(cell.x, cell.y, true);
        return null;
    }

    /// <summary>Scores a move by the best neighbour of the special piece that it makes.</summary>
    public AIMatchInfo CreateAIMatchInfoBySurrounding(Match m, powerUpType powerUp, List<powerUpType> powerUpJewelList) =>
        new(m, powerUpJewelList.Select(neighbour => ScoresOf(powerUp)?.Beside(neighbour) ?? 0).DefaultIfEmpty().Max());

    readonly record struct CreationScores(int Alone, int Line, int Bomb, int Windmill, int Missile)
    {
        public int Beside(powerUpType neighbour) => neighbour switch
        {
            LINE => Line,
            BOMB => Bomb,
            WIND_MILL => Windmill,
            MISSILE => Missile,
            _ => 0,
        };
    }
}
