namespace Zintaro.Lives;

/// <summary>The random numbers of a life. They are apart from those of the game, which begin anew with each start.</summary>
public sealed class Dice(int seed)
{
    readonly System.Random _random = new(seed);

    public bool Chance(double share) => _random.NextDouble() < share;

    public double Between(double least, double most) => least + (most - least) * _random.NextDouble();

    /// <summary>Both ends count.</summary>
    public int Roll(int least, int most) => _random.Next(least, most + 1);

    public T OneOf<T>(params IReadOnlyList<T> things) => things[_random.Next(things.Count)];

    /// <summary>Draws each with the chance of its weight; nothing if none has any.</summary>
    public T? Draw<T>(IEnumerable<T> things, Func<T, double> weight) where T : class
    {
        var (drawn, sum) = ((T?)null, 0.0);
        foreach (var thing in things)
            if (weight(thing) is > 0 and var own && Chance(own / (sum += own)))
                drawn = thing;
        return drawn;
    }
}
