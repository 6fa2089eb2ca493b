namespace VoZurovaRevevo.Triple;

/// <summary>Gives each run of a level random numbers of its own, whatever was drawn before it.</summary>
public sealed class LevelSeeds : Singleton<LevelSeeds>
{
    const int Stride = unchecked((int)0x9E3779B1);

    int _next = World.Current.Options.Seed;

    /// <summary>The runs from now on are those of a fresh world with this seed.</summary>
    public void BeginAt(int seed)
    {
        _next = seed;
        Item.BeginTurnsAnew();
    }

    internal int Next()
    {
        var seed = _next;
        _next = unchecked(seed + Stride);
        return seed;
    }
}
