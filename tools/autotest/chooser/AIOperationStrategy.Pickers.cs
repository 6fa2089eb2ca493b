namespace Qv_Game.Triple.AI;

/// <content>For each kind of target, the first move that serves it.</content>
public sealed partial class AIOperationStrategy
{
    /// <summary>A match of a colour, or a windmill swapped with it.</summary>
    public AIMatchInfo? AIOperationStrategyNormalJewel(string color, List<Match> matchList) =>
        Candidate(matchList.Find(move => move.Pieces is [{ } one, { } other]
            ? Clears(one, other, color) || Clears(other, one, color)
            : move.length >= ShortestMatch && Slot(move, 0)?.color == color));

    /// <summary>A match with an acorn for the squirrel.</summary>
    public AIMatchInfo? AIOperationStrategyPawPrint(List<Match> matchList) =>
        FirstMatch(matchList, static pieces => pieces.Any(static piece => piece.PowerUp == powerUpType.POW));

    public AIMatchInfo? AIOperationStrategyOctopusBubble(List<Match> matchList) =>
        FirstMatch(matchList, static pieces => pieces.Any(static piece => piece.IsRandom));

    /// <summary>A match whose moved piece lands on sewage.</summary>
    public AIMatchInfo? AIOperationStrategyDirtyWater(List<Match> matchList) =>
        FirstMatch(matchList, static pieces =>
            pieces.FirstOrDefault() is { } piece && SewageHandle.Instance.GetSewageAtLocation(piece.column, piece.row) is not null);

    /// <summary>A match on the way down of an egg.</summary>
    public AIMatchInfo? AIOperationStrategyBirdBelowJewel(List<Match> matchList)
    {
        var ways = GetFallPosList(GetBirdPosition());
        return FirstMatch(matchList, pieces => pieces.Select(CellOf).Any(ways.Contains));
    }

    /// <summary>The cells of the eggs.</summary>
    public List<QvVector2Int> GetBirdPosition() => [.. AllCells().Where(static cell => JewelAt(cell) is { IsFruit: true })];

    /// <summary>The cells through which a piece falls from this one.</summary>
    public List<QvVector2Int> GetFallPosList(QvVector2Int pos) => [.. Chain(pos, static node => node.next)];

    public List<QvVector2Int> GetFallPosList(List<QvVector2Int> startPosList) =>
        [.. startPosList.SelectMany(start => GetFallPosList(start))];

    static bool Clears(Qv_Jewel windmill, Qv_Jewel jewel, string color) =>
        windmill.PowerUp == powerUpType.WIND_MILL && jewel.color == color;

    static AIMatchInfo? FirstMatch(List<Match> moves, Func<IEnumerable<Qv_Jewel>, bool> fits) =>
        Candidate(moves.Find(move => move.length >= ShortestMatch && fits(Matched(move))));

    /// <summary>The cells that follow one along its gravity, or against it. A way that runs in a circle ends too.</summary>
    static IEnumerable<QvVector2Int> Chain(QvVector2Int start, Func<GravityInfo, GravityInfo?> onward)
    {
        var node = Board.GetGravityInfo(start.x, start.y);
        for (var left = Board.gravityDict.Count; left > 0 && node is not null && onward(node) is { } next; left--)
        {
            node = next;
            yield return new(next.col, next.row);
        }
    }
}
