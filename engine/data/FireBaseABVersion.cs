/// <summary>The switches by which two variants of the game are compared. Nobody compares anything on the desktop: all read 0.</summary>
public static class FireBaseABVersion
{
    public const string BGM = "m4_bgm";
    public const string LEVEL = "m4_ab_level";
    public const string JEWEL_MOVE = "m4_jewel_move";
    public const string PRELUDE_PROP = "m4_prelude_prop";

    public static int GetABValue(string key) => 0;
}
