using System.Globalization;

namespace VoZurovaRevevo.Triple;

/// <summary>What the automatic player thinks of each kind of move, and which levels it plays. The tester's tools change it.</summary>
public static class AiManager
{
    public const string LineOf5Key = "line_5_priority", AngleKey = "angle_5_priority", LineOf4Key = "line_4_priority";
    public const string EffectKey = "effect_swap_priority", LineOf3Key = "line_3_priority";
    public const string LevelStartKey = "level_start", LevelEndKey = "level_end", LevelLoopKey = "level_looptimes", LevelFailKey = "level_failtimes";

    public static int LevelStart => Setting(LevelStartKey, 1);

    public static int LevelEnd => Setting(LevelEndKey, 10);

    /// <summary>How often it plays all of them.</summary>
    public static int LevelLoop => Setting(LevelLoopKey, 1);

    /// <summary>The failures after which it goes on to the next level.</summary>
    public static int LevelFail => Setting(LevelFailKey, 1);

    /// <summary>Five in a row.</summary>
    public static int MatchType1 => Setting(LineOf5Key, 2);

    /// <summary>Two runs that cross.</summary>
    public static int MatchType2 => Setting(AngleKey, 3);

    /// <summary>Four in a row.</summary>
    public static int MatchType3 => Setting(LineOf4Key, 4);

    /// <summary>Two special pieces.</summary>
    public static int MatchType5 => Setting(EffectKey, 1);

    /// <summary>Three in a row.</summary>
    public static int MatchType6 => Setting(LineOf3Key, 6);

    /// <summary>A square.</summary>
    public static int MatchType7 => 7;

    static int Setting(string key, int usual) =>
        int.TryParse(PrefsWrap.GetString(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : usual;
}
