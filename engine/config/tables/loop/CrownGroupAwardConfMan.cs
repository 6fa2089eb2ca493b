using ZintaroEngine;

/// <summary>Knows what each place in the crown ranking gives.</summary>
public sealed class CrownGroupAwardConfMan : ConfMan<CrownGroupAwardFlatBuf>
{
    public const int PlayersOfAGroup = 20;

    readonly Dictionary<int, CrownGroupAwardInfo> _dict = [];

    public CrownGroupAwardInfo? GetInfo(int rank) => _dict.GetValueOrDefault(rank);

    protected override void Clear() => _dict.Clear();

    protected override void Add(CrownGroupAwardFlatBuf row, int index)
    {
        if (row.ReadAwards() is [var award])
            _dict.Add(index + 1, new CrownGroupAwardInfo { info = award });
    }
}
