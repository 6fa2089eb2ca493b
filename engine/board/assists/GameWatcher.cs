namespace VoZurovaRevevo.Triple;

/// <summary>Counts the boosters used in a level, and the acorns, squirrels and snails that are still on their way.</summary>
public sealed class GameWatcher : Singleton<GameWatcher>
{
    readonly Dictionary<propsType, int> _used = [];
    int _flyPowCount;
    int _flyMoveEleEnd;

    /// <summary>How often each booster was used in the level.</summary>
    public static IReadOnlyDictionary<propsType, int> usePropCountInLevel => Instance._used;

    /// <summary>The acorns that fly to the squirrel.</summary>
    public static int flyPowCount
    {
        get => Instance._flyPowCount;
        set => Instance._flyPowCount = value;
    }

    /// <summary>The squirrels and snails on the way to their end.</summary>
    public static int flyMoveEleEnd
    {
        get => Instance._flyMoveEleEnd;
        set => Instance._flyMoveEleEnd = value;
    }

    public static void Reset()
    {
        ForgetFlights();
        Instance._used.Clear();
    }

    /// <summary>Nothing is on its way any more.</summary>
    public static void ForgetFlights() => flyPowCount = flyMoveEleEnd = 0;

    public static void AddCount(propsType t, int count) => Instance._used[t] = Instance._used.GetValueOrDefault(t) + count;

    /// <summary>The head of the table in which testers compare levels: the names of all boosters, each followed by a tab.</summary>
    public static string GetUsePropCountTitleStr() =>
        string.Concat(Enumerable.Range(0, (int)propsType.count).Select(type => $"{(propsType)type}\t"));
}
