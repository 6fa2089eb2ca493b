/// <content>Copies of values for players who signed in, and what testers put in the place of remote values.</content>
public sealed partial class TripleGameData
{
    /// <summary>The values that testers put in the place of remote ones; -1 for none.</summary>
    public Dictionary<string, int> ABTEST_DEBUG_REMOTEVALUE { get; } = new()
    {
        ["m4_ab_character"] = -1,
        ["m4_ab_background"] = 1,
        ["m4_ab_jewelshineeffect"] = -1,
        ["m4_ab_jewel3DModle"] = 0,
        ["m4_ab_playsound"] = 1,
        ["m4_ab_jewelpicture"] = 1,
        ["m4_ab_flytnt"] = 0,
        ["m4_ab_level"] = -1,
        ["m4_jewel_move"] = -1,
        ["m4_bgm"] = 0,
        ["m4_version_code"] = 0,
        ["m4_videoad_for_item"] = 0,
        ["m4_dailytask"] = 0,
        ["m4_prelude_prop"] = 0,
    };

    /// <summary>Copies one stored value to the player's place in the cloud.</summary>
    public static void SaveGameDataToCloud(string key, object value)
    {
        if (TripleEngineData.instance.UserId is { Length: > 0 } user)
            World.Current.Find<ICloudDatabase>()?.SetValue($"messages/{user}/{key}", value);
    }
}
