/// <summary>The switches by which two variants of the game are compared. Each answers with the variant that we ship.</summary>
public sealed class FireBaseABVersion : Singleton<FireBaseABVersion>
{
    public const string BGM = "m4_bgm";
    public const string LEVEL = "m4_ab_level";
    public const string JEWEL_MOVE = "m4_jewel_move";
    public const string PRELUDE_PROP = "m4_prelude_prop";
    public const string JEWEL_SHINE_EFFECT = "m4_ab_jewelshineeffect";

    readonly Dictionary<string, int> _values = new() { [PRELUDE_PROP] = 1, [JEWEL_SHINE_EFFECT] = 1 };

    /// <summary>Variant B of the start items: each start booster gives one special piece, and winning streaks give more.</summary>
    public static bool HasStartItemsB => GetABValue(PRELUDE_PROP) == 1;

    public static int GetABValue(string key) => Instance._values.GetValueOrDefault(key);

    /// <summary>Chooses another variant for this world.</summary>
    public static void SetABValue(string key, int value) => Instance._values[key] = value;
}
