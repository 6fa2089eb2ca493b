using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <content>Looks which new pieces would match, by themselves or together with jewels that lie there.</content>
public sealed partial class Qv_JewelDropManager
{
    /// <summary>The colours in which a match is looked for: first one of new pieces only, which may have any.</summary>
    static readonly jewelColor[] Tried =
        [jewelColor.NONE, jewelColor.red, jewelColor.green, jewelColor.blue, jewelColor.pink, jewelColor.yellow];

    /// <summary>The other cells of a square, for each corner from which one starts.</summary>
    static readonly QvVector2Int[][] Squares =
    [
        [new(1, 0), new(0, -1), new(1, -1)],
        [new(-1, 0), new(0, -1), new(-1, -1)],
        [new(1, 0), new(0, 1), new(1, 1)],
        [new(-1, 0), new(0, 1), new(-1, 1)],
    ];

    /// <summary>Finds a match for each special piece that is asked for, as far as there are any.</summary>
    public List<MatchInfo> GetMatch(IReadOnlyDictionary<powerUpType, int> powerUpNeedDrop)
    {
        var found = new List<MatchInfo>();
        foreach (var (kind, count) in powerUpNeedDrop)
            if (kind != powerUpType.NONE)
                Find(kind, count, found);
        return found;
    }

    /// <summary>Finds all matches of three.</summary>
    public List<MatchInfo> GetTripleMatch()
    {
        var found = new List<MatchInfo>();
        Find(powerUpType.NONE, int.MaxValue, found);
        return found;
    }

    /// <summary>A run that goes up and down from a cell, or else one that goes left and right.</summary>
    public List<DropPathInfo>? MatchStraight(int col, int row, int num, jewelColor color = jewelColor.NONE)
    {
        if (GetFreePath(col, row) is not { } start)
            return null;
        List<DropPathInfo> found = [start];
        if (Collect(col, row, 0, 1, num - 1, color, found))
            return found;
        found = [start];
        return Collect(col, row, -1, 0, num - 1, color, found) ? found : null;
    }

    /// <summary>Two runs of three that share a cell.</summary>
    public List<DropPathInfo>? MatchCross(int col, int row, jewelColor color = jewelColor.NONE)
    {
        const int arm = 2;
        if (GetFreePath(col, row) is not { } start)
            return null;
        List<DropPathInfo> found = [start];
        return Collect(col, row, 0, 1, arm, color, found) && Collect(col, row, -1, 0, arm, color, found) ? found : null;
    }

    /// <summary>A square with a corner in the cell.</summary>
    public List<DropPathInfo>? MatchSquare(int col, int row, jewelColor color = jewelColor.NONE)
    {
        if (GetFreePath(col, row) is not { } start)
            return null;
        foreach (var others in Squares)
        {
            List<DropPathInfo> found = [];
            if (Array.TrueForAll(others, step => Take(col + step.x, row + step.y, color, found)))
                return [.. found, start];
        }

        return null;
    }

    /// <summary>Whether a jewel of that colour lies in the cell and can match.</summary>
    public bool IsJewelMatchable(int col, int row, jewelColor color) =>
        color != jewelColor.NONE
        && PoolManager.Instance.GetJewelAtCoordinationInView(col, row, true) is { isdestroyed: false } jewel
        && jewel.color == GameEnumFunc.colorEnumToStr(color) && jewel.IsMatchable();

    /// <summary>Adds up to so many matches that make a special piece; none of them shares a new piece with another.</summary>
    void Find(powerUpType kind, int most, List<MatchInfo> found)
    {
        foreach (var (key, _) in _dropPathDict)
        {
            if (most <= 0)
                return;
            var (col, row) = Utils.Int2Coordinate(key);
            foreach (var color in Tried)
            {
                if (Match(kind, col, row, color) is not { } paths)
                    continue;
                foreach (var path in paths)
                    (path.inMatch, path.color) = (true, color);
                found.Add(new MatchInfo(kind, paths));
                most--;
                break;
            }
        }
    }

    List<DropPathInfo>? Match(powerUpType kind, int col, int row, jewelColor color) => kind switch
    {
        powerUpType.NONE => MatchStraight(col, row, 3, color),
        powerUpType.LINE => MatchStraight(col, row, 4, color),
        powerUpType.WIND_MILL => MatchStraight(col, row, 5, color),
        powerUpType.BOMB => MatchCross(col, row, color),
        powerUpType.MISSILE => MatchSquare(col, row, color),
        _ => null,
    };

    /// <summary>Goes from a cell that way as far as the pieces match, and then the other way; true when there were enough.</summary>
    bool Collect(int col, int row, int dx, int dy, int enough, jewelColor color, List<DropPathInfo> found)
    {
        for (var way = 1; way >= -1; way -= 2)
            for (var i = way; enough > 0 && Take(col + i * dx, row + i * dy, color, found); i += way)
                enough--;
        return enough == 0;
    }

    /// <summary>Whether a cell goes into the match: it gets a new piece, which is added, or holds a jewel of the colour.</summary>
    bool Take(int col, int row, jewelColor color, List<DropPathInfo> found)
    {
        if (GetFreePath(col, row) is not { } path)
            return IsJewelMatchable(col, row, color);
        found.Add(path);
        return true;
    }

    /// <summary>The way that ends in the cell, if its piece may still get any colour.</summary>
    DropPathInfo? GetFreePath(int col, int row) =>
        QvMapData.Instance.IsOnBoard(col, row) && GetDropPath(Utils.Coordinate2Int(col, row)) is { color: jewelColor.NONE } path && path.CanMatch() ? path : null;
}
