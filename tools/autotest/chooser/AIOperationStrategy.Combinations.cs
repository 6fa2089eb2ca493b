using static VoZurovaRevevo.GameEnum.powerUpType;

namespace Qv_Game.Triple.AI;

/// <content>Moves that set special pieces off.</content>
public sealed partial class AIOperationStrategy
{
    const int WindmillWithJewel = 670;

    /// <summary>How many cells a line blaster reaches on each side.</summary>
    const int ReachInRow = 8, ReachInColumn = 10;

    /// <summary>Two special pieces swapped with each other, in either order. Two line blasters score nothing.</summary>
    static readonly (powerUpType One, powerUpType Other, int Score)[] PairScores =
    [
        (WIND_MILL, WIND_MILL, 900),
        (LINE, WIND_MILL, 890),
        (MISSILE, WIND_MILL, 880),
        (BOMB, WIND_MILL, 870),
        (LINE, BOMB, 860),
        (LINE, MISSILE, 850),
        (BOMB, MISSILE, 840),
        (BOMB, BOMB, 830),
        (MISSILE, MISSILE, 820),
    ];

    /// <summary>A special piece in a match. One that does not aim by itself scores only where it reaches something.</summary>
    static readonly (powerUpType Piece, bool Aims, int Score)[] BlastScores =
    [
        (BOMB, false, 700),
        (LINE, false, 690),
        (MISSILE, true, 680),
        (DARTS, true, 660),
    ];

    /// <summary>The best move that sets a special piece off.</summary>
    public AIMatchInfo? AIOperationStrategy2(itemType type, List<Match> matchList) => AIMatchInfo.Best(
    [
        .. FindTwoSpecialEleMatchList(matchList),
        .. FindNormalEleAndSpecialEleMatchList(GetElePosition(type), matchList),
        .. FindWindmillAndNormalEleMatchList(matchList),
    ]);

    public List<AIMatchInfo> FindTwoSpecialEleMatchList(List<Match> matchList) =>
    [
        .. from move in matchList
           where move.length == Pair
           let pieces = (Slot(move, 0)?.PowerUp, Slot(move, 1)?.PowerUp)
           from row in PairScores
           where pieces == (row.One, row.Other) || pieces == (row.Other, row.One)
           select new AIMatchInfo(move, row.Score),
    ];

    public List<AIMatchInfo> FindNormalEleAndSpecialEleMatchList(List<AIAttackPosInfo> elePosList, List<Match> matchList) =>
    [
        .. from move in matchList
           from piece in GetPowerUpJewel(move)
           from row in BlastScores
           where row.Piece == piece.PowerUp && (row.Aims || Reaches(piece, elePosList))
           select new AIMatchInfo(move, row.Score),
    ];

    public List<AIMatchInfo> FindWindmillAndNormalEleMatchList(List<Match> matchList) =>
    [
        .. from move in matchList
           where move.Pieces is [{ PowerUp: WIND_MILL }, { PowerUp: NONE }]
           select new AIMatchInfo(move, WindmillWithJewel),
    ];

    /// <summary>The special pieces that go off in the match of a move.</summary>
    public List<Qv_Jewel> GetPowerUpJewel(Match match)
    {
        var found = new List<Qv_Jewel>();
        if (match.length <= Pair)
            return found;
        for (var slot = 0; slot < match.length; slot++)
            if (slot != 1 && Slot(match, slot) is { PowerUp: WIND_MILL or BOMB or LINE or MISSILE or DARTS } piece)
                found.Add(piece);
        return found;
    }

    /// <summary>The cells that a bomb or a line blaster would hit from where it stands.</summary>
    public List<QvVector2Int> GetPowerUpJewelEffectPos(Qv_Jewel jewel) => jewel.PowerUp switch
    {
        BOMB => BombCells(jewel),
        LINE => LineCells(jewel),
        _ => [],
    };

    bool Reaches(Qv_Jewel piece, List<AIAttackPosInfo> places) =>
        GetPowerUpJewelEffectPos(piece).Exists(cell => places.Exists(place => place.pos == cell));

    static List<QvVector2Int> BombCells(Qv_Jewel bomb)
    {
        // The board mixes the cells with the level's random numbers, whose state a mere look must leave as it was.
        var chance = World.Current.Random;
        var before = chance.State;
        var cells = Board.GetNeighborCellsBombDiamond(bomb.column, bomb.row, big: false);
        chance.State = before;
        return [.. cells];
    }

    static List<QvVector2Int> LineCells(Qv_Jewel blaster)
    {
        var (dx, dy, reach) = blaster.Horizontal ? (1, 0, ReachInRow) : (0, 1, ReachInColumn);
        var cells = new List<QvVector2Int>();
        var (goesBack, goesOn) = (true, true);
        for (var distance = 1; distance <= reach; distance++)
        {
            goesBack = goesBack && Passes(-distance);
            goesOn = goesOn && Passes(distance);
        }

        return cells;

        bool Passes(int distance)
        {
            var cell = Beside(CellOf(blaster), new(dx * distance, dy * distance));
            cells.Add(cell);
            return Hooks.PoolManager_GetJewelAtLocation(cell.x, cell.y) is not { IsLilipad: true };
        }
    }
}
