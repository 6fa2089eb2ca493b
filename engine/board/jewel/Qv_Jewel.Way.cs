namespace VoZurovaRevevo.Triple;

/// <content>Follows the way on which the piece was sent to form a match, and tells the planner when it has come to its end.</content>
public partial class Qv_Jewel
{
    DropPathInfo? _fuuuPathInfo;

    /// <summary>The special piece that this one was sent to help make.</summary>
    public powerUpType fuuuMatchType { get; private set; }

    static Qv_JewelDropManager? Planner => GameManager.current?.jewelDropManager;

    /// <summary>Sends the piece on a way that was planned for it.</summary>
    public void SetFuuuPath(DropPathInfo info)
    {
        _fuuuPathInfo = info;
        if (info.color != jewelColor.NONE && info.powerUpType != powerUpType.NONE)
            fuuuMatchType = info.powerUpType;
    }

    /// <summary>The piece came into a cell. That ends the plan for a piece to rest there, unless this one only passes through on a planned way of its own.</summary>
    void ProcessFuuu()
    {
        if (_fuuuPathInfo is not { } way)
        {
            Planner?.DeleteDropPath(Utils.Coordinate2Int(column, row));
            return;
        }

        for (var i = 1; i < way.path.Count; i++)
            if (way.path[i] == new QvVector2Int(column, row))
                return;
        ForgetWay();
        _fuuuPathInfo = null;
    }

    void ForgetWay()
    {
        if (_fuuuPathInfo is { } way)
            Planner?.DeleteDropPath(way.pathKey);
    }
}
