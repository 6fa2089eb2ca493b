namespace Zintaro.Platform;

/// <summary>Random numbers that are the same every time.</summary>
sealed class Dice(uint seed)
{
    uint _state = seed * 2654435761;

    public uint Seed() => _state = _state * 1664525 + 1013904223;

    public double Next(double least, double most) => least + (most - least) * Seed() / 4294967296;
}
