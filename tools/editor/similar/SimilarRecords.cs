using System.Collections;
using System.Runtime.CompilerServices;

namespace ZintaroTools;

/// <summary>The pairs of one level, packed: there are millions in all. Each is made anew when it is asked for.</summary>
/// <remarks>The overall value and that of the ground are kept exactly, the other layers to two decimals.</remarks>
public sealed class SimilarRecords(int capacity) : IReadOnlyList<SimilarInfo>
{
    public const int LayerCount = (int)itemDataType.COUNT;

    internal List<Pair> Pairs { get; } = new(capacity);

    public int Count => Pairs.Count;

    public SimilarInfo this[int index]
    {
        get
        {
            var pair = Pairs[index];
            var info = new SimilarInfo { level1 = pair.Level1, level2 = pair.Level2, value = pair.Value };
            for (var layer = itemDataType.fixBackground; layer < itemDataType.COUNT; layer++)
                if (pair.HundredthsOf(layer) >= 0)
                    info.dateValueDict[layer] = pair.ValueOf(layer);
            return info;
        }
    }

    public IEnumerator<SimilarInfo> GetEnumerator() => Enumerable.Range(0, Count).Select(index => this[index]).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal struct Pair(int level1, int level2, double value)
    {
        double _ground;
        Shares _layers;

        public readonly int Level1 => level1;

        public readonly int Level2 => level2;

        public readonly double Value => value;

        /// <summary>-1 for a layer that took no part.</summary>
        public readonly int HundredthsOf(itemDataType layer) => _layers[(int)layer] - 1;

        /// <summary>The overall value for <see cref="itemDataType.All"/>; 0 for a layer that took no part.</summary>
        public readonly double ValueOf(itemDataType layer) => layer switch
        {
            itemDataType.All => value,
            itemDataType.fixBackground => _ground,
            _ => Math.Max(HundredthsOf(layer), 0) / 100.0,
        };

        public void Set(itemDataType layer, double share)
        {
            _layers[(int)layer] = (byte)(SimilarInfo.Hundredths(share) + 1);
            if (layer == itemDataType.fixBackground)
                _ground = share;
        }
    }

    [InlineArray(LayerCount)]
    struct Shares
    {
        byte _first;
    }
}
