namespace VoZurovaRevevo.Triple;

/// <summary>What the player has switched on or off.</summary>
public static class PlayerSwitch
{
    public const string Sound = "sound_on", Music = "music_on", Notices = "notice_on";

    /// <summary>All of them. They stay as they are when another account begins.</summary>
    public static readonly IReadOnlyList<string> All = [Sound, Music, Notices];

    public static bool IsOn(string key) => PrefsWrap.GetInt(key) == 1;

    public static void Set(string key, bool on)
    {
        PrefsWrap.SetInt(key, on ? 1 : 0);
        PrefsWrap.Save();
    }

    /// <summary>Lets a new player hear everything. Whoever plays sounds calls it before the switches are read.</summary>
    public static void Prepare()
    {
        foreach (var key in (ReadOnlySpan<string>)[Sound, Music])
            if (!World.Current.Preferences.Has(key))
                PrefsWrap.SetInt(key, 1);
    }
}
