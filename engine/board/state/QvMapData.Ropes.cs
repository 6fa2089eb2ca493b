namespace VoZurovaRevevo.Triple;

/// <content>The ropes between the cells.</content>
public sealed partial class QvMapData
{
    public Rope? GetRope(int column, int pRow, bool horizontal) => IsOnBoard(column, pRow) ? FindRope(column, pRow, horizontal) : null;

    public Rope? GetRopeInView(int column, int row, bool horizontal) => FindRope(column, row, horizontal) is { inView: true } rope ? rope : null;

    public bool ExistRope() => ropeDict.Count > 0;

    /// <summary>Takes a rope away; pieces may fall past it then.</summary>
    public bool RemoveRope(int column, int row, bool horizontal)
    {
        isLanded = false;
        MoveDesData.Instance.RemoveRope(column, row, horizontal);
        return ropeDict.Remove(Utils.RopeCoordinate2Int(column, row, horizontal));
    }

    /// <summary>Whether a rope lies there; one that only waits for its end can be left out.</summary>
    public bool IsRopeExists(int _column, int _row, bool _horizontal, bool checkWaitingforDestroy) =>
        GetRope(_column, _row, _horizontal) is { } rope && !(checkWaitingforDestroy && rope.waitForDestroy);

    public bool IsRopeCanBeHitExist(int c, int r, bool _horizontal) => GetRope(c, r, _horizontal) is { canBeHit: true };

    /// <summary>Whether a rope that hits can break lies between two neighbours.</summary>
    public bool ExistRopeWhichCanBeHitted(QvVector2Int p1, QvVector2Int p2) => (Math.Abs(p1.x - p2.x), Math.Abs(p1.y - p2.y)) switch
    {
        (1, 0) => IsRopeCanBeHitExist(Math.Min(p1.x, p2.x), p1.y, _horizontal: false),
        (0, 1) => IsRopeCanBeHitExist(p1.x, Math.Min(p1.y, p2.y), _horizontal: true),
        _ => false,
    };

    Rope? FindRope(int column, int row, bool horizontal) => ropeDict.GetValueOrDefault(Utils.RopeCoordinate2Int(column, row, horizontal));
}
