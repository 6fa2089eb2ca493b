using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Knows from which failure on, and how far behind, a level helps its player.</summary>
public sealed class LevelFuuuConfMan : ConfMan<LevelFuuuFlatBuf>
{
    readonly Dictionary<int, FuuuConf> _fuuuConfs = [];

    public FuuuConf? GetFuuuConf(int level) => _fuuuConfs.GetValueOrDefault(level);

    protected override void Clear() => _fuuuConfs.Clear();

    protected override void Add(LevelFuuuFlatBuf row, int index)
    {
        var conf = new FuuuConf { minTargetNum = row.MinTargetNum, failCount = row.FailedCount };
        for (var i = 0; i < conf.fuuuValues.Length; i++)
            conf.fuuuValues[i] = row.FuuuValue(i + 1);
        foreach (var level in LevelIds.Range(row.StartLevId, row.EndLevId))
            _fuuuConfs.Add(level, conf);
    }

    /// <summary>The help that all levels of one range share.</summary>
    public sealed class FuuuConf
    {
        /// <summary>With this much effort left or less, nobody needs help.</summary>
        public int minTargetNum { get; init; } = 5;

        public int failCount { get; init; }

        /// <summary>The effort that a player on course still needs, from 95 % of the moves left down to 5 %.</summary>
        public int[] fuuuValues { get; } = new int[LevelFuuuFlatBuf.CheckPoints];
    }
}
