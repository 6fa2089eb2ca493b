namespace Zintaro.Platform;

/// <summary>Chance that falls the same way every time.</summary>
sealed class Dice(uint seed)
{
    uint _state = seed * 2654435761;

    public uint Seed() => _state = _state * 1664525 + 1013904223;

    public double Next(double least, double most) => least + (most - least) * Seed() / 4294967296;
}
