namespace ZintaroEngine;

/// <summary>Looks up tables whose rows each begin at a level and last until the next one.</summary>
static class Starts
{
    /// <summary>What begins at the greatest start not above <paramref name="level"/>; null when everything begins later.</summary>
    public static T? NotAbove<T>(this OrderedDictionary<int, T> byStart, int level) where T : class
    {
        var greatest = int.MinValue;
        T? found = null;
        foreach (var (start, record) in byStart)
            if (start <= level && start >= greatest)
            {
                greatest = start;
                found = record;
            }
        return found;
    }
}
