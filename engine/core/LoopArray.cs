namespace VoZurovaRevevo.Core;

/// <summary>Remembers the last five numbers, such as the hits that an obstacle took part in.</summary>
public sealed class LoopArray
{
    public const int COUNT = 5;

    readonly int[] l = new int[COUNT];

    /// <summary>The slot that is written next.</summary>
    public int curIndex { get; private set; }

    public void Add(int i)
    {
        l[curIndex] = i;
        curIndex = (curIndex + 1) % COUNT;
    }

    public bool IsExist(int v) => l.AsSpan().Contains(v);

    public void SetLoopArray(LoopArray a)
    {
        a.l.CopyTo(l, 0);
        curIndex = a.curIndex;
    }
}
