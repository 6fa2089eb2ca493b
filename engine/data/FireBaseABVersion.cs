/// <summary>The switches by which two variants of the game are compared. All read 0 until the cloud services are available.</summary>
public static class FireBaseABVersion
{
    public const string JEWEL_PICTURE = "m4_ab_jewelpicture";
    public const string FLYTNT = "m4_ab_flytnt";
    public const string LEVEL = "m4_ab_level";
    public const string JEWEL_MOVE = "m4_jewel_move";
    public const string BGM = "m4_bgm";
    public const string VERSION_CODE = "m4_version_code";
    public const string VIDEOAD_FOR_ITEM = "m4_videoad_for_item";
    public const string DAILY_TASK = "m4_dailytask";
    public const string PRELUDE_PROP = "m4_prelude_prop";
    public const string JEWEL_SHINE_EFFECT = "m4_ab_jewelshineeffect";
    public const string CHARACTER = "m4_ab_character";
    public const string BACKGROUND = "m4_ab_background";
    public const string JEWEL_3D_MODEL = "m4_ab_jewel3DModle";
    public const string PLAY_SOUND = "m4_ab_playsound";

    /// <summary>What a switch reads when the remote configuration has no number for it; 0 for those that are not listed.</summary>
    public static readonly IReadOnlyDictionary<string, int> RUNTIME_DEFAULT_VALUE =
        new Dictionary<string, int> { [CHARACTER] = 1, [PRELUDE_PROP] = 0 };

    /// <summary>Variant B of the start items: each start booster gives one special piece, and winning streaks give more.</summary>
    public static bool HasStartItemsB => GetABValue(PRELUDE_PROP) == 1;

    public static int GetABValue(string key) => World.Current.Get<Chosen>().TryGetValue(key, out var chosen)
        ? chosen
        : QvMapDataDelegate.Instance.getABValue(key, RUNTIME_DEFAULT_VALUE.GetValueOrDefault(key));

    /// <summary>Chooses a variant for this world, whatever the remote configuration says: for tests and the gallery.</summary>
    public static void SetABValue(string key, int value) => World.Current.Get<Chosen>()[key] = value;

    sealed class Chosen : Dictionary<string, int>;
}
