namespace Zintaro.Platform;

/// <summary>A random number generator whose state can be set, read and compared.</summary>
public sealed class Rng
{
    ulong _state;

    public Rng(int seed) => Reseed(seed);

    /// <summary>All that the next draws depend on.</summary>
    public ulong State
    {
        get => _state;
        set => _state = value;
    }

    public void Reseed(int seed) => _state = (uint)seed * 0x9E3779B97F4A7C15UL + 0xD1B54A32D192ED03UL;

    /// <summary>A whole number from <paramref name="min"/> to <paramref name="max"/> - 1; equal bounds give the bound.</summary>
    public int Range(int min, int max)
    {
        if (max < min)
            (min, max) = (max, min);
        var span = (ulong)((long)max - min);
        return span == 0 ? min : (int)(min + (long)(Next() * span >> 32));
    }

    /// <summary>A number from <paramref name="min"/> to <paramref name="max"/>.</summary>
    public float Range(float min, float max) => min + (max - min) * Value;

    /// <summary>A number from 0 to 1.</summary>
    public float Value => (Next() >> 8) * (1f / 0xFFFFFF);

    /// <summary>Puts the items in a random order.</summary>
    public void Shuffle<T>(IList<T> items)
    {
        for (var i = items.Count - 1; i > 0; i--)
        {
            var other = Range(0, i + 1);
            (items[i], items[other]) = (items[other], items[i]);
        }
    }

    // PCG: a linear step, then the upper bits are mixed and turned by an amount that the state itself chooses.
    ulong Next()
    {
        var old = _state;
        _state = old * 6364136223846793005UL + 1442695040888963407UL;
        return BitOperations.RotateRight((uint)((old >> 18 ^ old) >> 27), (int)(old >> 59));
    }
}
