using ZintaroEngine;

/// <summary>Knows the steps that collected moons reach.</summary>
public sealed class MoonAwardConfMan : ConfMan<MoonWardFlatBuf>
{
    readonly List<MoonAwardInfo> _dict = [];

    public MoonAwardInfo? GetInfo(int index) => _dict.ElementAtOrDefault(index);

    public List<int> GetReachedIdList(int moonCount) => [.. Reached(moonCount).Select(step => step.id)];

    public List<MoonAwardInfo> GetReachedMoonAwardList(int moonCount) => [.. Reached(moonCount)];

    protected override void Clear() => _dict.Clear();

    protected override void Add(MoonWardFlatBuf row, int index) =>
        _dict.Add(new MoonAwardInfo { id = row.ID, moonCount = row.Count, awardItemList = row.ReadAwards() });

    /// <summary>Without a single moon not even a step that needs none is reached.</summary>
    IEnumerable<MoonAwardInfo> Reached(int moonCount) => _dict.Where(step => moonCount > 0 && step.moonCount <= moonCount);
}
