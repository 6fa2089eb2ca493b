namespace VoZurovaRevevo.Triple;

/// <content>Plans the next pieces, and hands them out.</content>
public sealed partial class Qv_JewelDropManager
{
    /// <summary>The pieces that are planned for each cell where some come in, by its key.</summary>
    readonly Dictionary<int, List<jewelDropInfo>> _dropJewelDict = [];

    /// <summary>Plans the next pieces, if help is asked for.</summary>
    public void SetDrop()
    {
        if (_dropPowerUpJewelDict.Count == 0 || _dropJewelDict.Count > 0 || QvMapData.Instance.gameMode != GameModes.Play
            || !CheckEmptyPositionList(GetEmptyPositionList()))
            return;

        if (Choose(GetMatch(_dropPowerUpJewelDict)) is { } special)
        {
            Color(special);
            dropedPowerUpTypeList.Add(special.powerUpType);
            EventSystem.Instance.PushEvent(EventNames.EVENT_FLASH_FUUU_DROP_LIST);
        }
        else if (Draw(GetTripleMatch()) is { } triple)
        {
            Color(triple);
        }

        _dropPowerUpJewelDict.Clear();
        foreach (var (_, path) in _dropPathDict)
            AddJewelDropInfo(path.path[^1].x, path.path[^1].y, path);
    }

    /// <summary>The next piece that is planned for a cell; null when there is none.</summary>
    public jewelDropInfo? DropJewelInSatck(int col, int row)
    {
        var source = Utils.Coordinate2Int(col, row);
        if (!_dropJewelDict.TryGetValue(source, out var planned))
            return null;
        var next = planned[0];
        planned.RemoveAt(0);
        if (planned.Count == 0)
            _dropJewelDict.Remove(source);
        next.dropPath.hadBeenCreated = true;
        return next;
    }

    /// <summary>Plans a piece for the cell where it comes in. The one with the longest way comes first.</summary>
    public void AddJewelDropInfo(int col, int row, DropPathInfo path)
    {
        var source = Utils.Coordinate2Int(col, row);
        if (!_dropJewelDict.TryGetValue(source, out var planned))
            _dropJewelDict.Add(source, planned = []);
        var at = planned.FindIndex(other => other.dropPath.path.Count <= path.path.Count);
        planned.Insert(at < 0 ? planned.Count : at, new jewelDropInfo(path, path.color));
    }

    /// <summary>A match that makes a windmill, or else any.</summary>
    static MatchInfo? Choose(List<MatchInfo> matches) =>
        matches.Find(static match => match.powerUpType == powerUpType.WIND_MILL) ?? Draw(matches);

    static MatchInfo? Draw(List<MatchInfo> matches) => matches.Count == 0 ? null : matches[World.Current.Random.Range(0, matches.Count)];

    static void Color(MatchInfo match)
    {
        var color = PoolManager.Instance.GetRandomColorPool([], true)[0];
        foreach (var path in match.dropPathList)
        {
            if (path.color == jewelColor.NONE)
                path.color = color;
            path.powerUpType = match.powerUpType;
        }
    }
}
