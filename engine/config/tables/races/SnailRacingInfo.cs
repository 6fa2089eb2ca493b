namespace VoZurovaRevevo.Triple;

/// <summary>The climb of the snails for players from one level on.</summary>
public sealed class SnailRacingInfo
{
    public int index { get; init; }

    /// <summary>The height at which the climb ends.</summary>
    public int maxCount { get; private set; }

    public int platformCount => floorInfoList.Count;

    public List<SnailRacingFloorInfo> floorInfoList { get; } = [];

    /// <summary>The platform on which a snail at this height stands; null at the top.</summary>
    public SnailRacingFloorInfo? GetCurFloorInfo(int count)
    {
        foreach (var floor in floorInfoList)
            if (floor.minCount <= count && count < floor.maxCount)
                return floor;
        return null;
    }

    public SnailRacingFloorInfo? GetFloorInfoByPlatformIndex(int platformIndex)
    {
        foreach (var floor in floorInfoList)
            if (floor.platformIndex == platformIndex)
                return floor;
        return null;
    }

    internal void Add(SnailRacingFloorInfo floor)
    {
        floorInfoList.Add(floor);
        maxCount = Math.Max(maxCount, floor.maxCount);
    }
}
