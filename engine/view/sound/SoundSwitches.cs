namespace VoZurovaRevevo.Triple;

/// <summary>Whether the player wants to hear music and effects. What was never stored is off.</summary>
public static class SoundSwitches
{
    public const string Music = "music_on", Sound = "sound_on";

    public static bool IsOn(string key) => PrefsWrap.GetInt(key) == 1;

    /// <summary>Switches both on for a new player. It must be called before anything that sounds wakes.</summary>
    public static void StartOn()
    {
        foreach (var key in (ReadOnlySpan<string>)[Music, Sound])
            if (!World.Current.Preferences.Has(key))
                PrefsWrap.SetInt(key, 1);
    }
}
