using ZintaroEngine;

/// <summary>Knows the steps that collected stars reach.</summary>
public sealed class StarAwardConfMan : ConfMan<StaraWardFlatBuf>
{
    readonly List<StarAwardInfo> _dict = [];

    public StarAwardInfo? GetInfo(int index) => _dict.ElementAtOrDefault(index);

    /// <summary>The first step that is not yet reached, or the last one; -1 without steps.</summary>
    public int GetCurrentIndex(int starCount)
    {
        for (var i = 0; i < _dict.Count; i++)
            if (_dict[i].starCount > starCount)
                return i;
        return _dict.Count - 1;
    }

    /// <summary>The stars that bring an item, or null.</summary>
    public uint? StarsFor(int item) => _dict.Find(step => step.awardItemList.Exists(award => award.id == item))?.starCount;

    /// <summary>How many steps lie from <paramref name="getStarNum"/> up to <paramref name="haveNum"/>.</summary>
    public int GetCanGetAwardCount(int haveNum, int getStarNum) => _dict.Count(step => getStarNum <= step.starCount && step.starCount <= haveNum);

    protected override void Clear() => _dict.Clear();

    protected override void Add(StaraWardFlatBuf row, int index) =>
        _dict.Add(new StarAwardInfo { id = index, starCount = row.StartCount, awardItemList = row.ReadAwards() });
}
