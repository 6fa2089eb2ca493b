namespace ZintaroTools.Campaign;

static class Dice
{
    /// <summary>One of the items, each with a chance by its weight; null when none has any.</summary>
    public static T? Pick<T>(this Rng dice, IEnumerable<T> items, Func<T, double> weight) where T : class
    {
        var (picked, sum) = (default(T), 0.0);
        foreach (var item in items)
            if (weight(item) is > 0 and var own && dice.Value * (sum += own) <= own)
                picked = item;
        return picked;
    }

    public static bool Chance(this Rng dice, double share) => dice.Value < share;
}
