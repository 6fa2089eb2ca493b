using ZintaroEngine;

/// <summary>Knows the sectors of the lucky wheel.</summary>
public sealed class LuckySpinConfMan : ConfMan<LuckySpinFlatBuf>
{
    readonly List<LuckySpinConf> _dict = [];

    public LuckySpinConf? GetInfo(int index) => _dict.ElementAtOrDefault(index);

    public int GetCount() => _dict.Count;

    protected override void Clear() => _dict.Clear();

    protected override void Add(LuckySpinFlatBuf row, int index) => _dict.Add(new LuckySpinConf { flatBuf = row, awardInfo = row.ReadAwards() });
}
