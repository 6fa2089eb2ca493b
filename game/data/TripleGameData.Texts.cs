/// <content>Times and names as the player reads them.</content>
public sealed partial class TripleGameData
{
    const int Minute = 60;
    const int Hour = 60 * Minute;
    const int Day = 24 * Hour;

    const string EnglishNames = "En";

    /// <summary>The time that is left of something: days, hours and minutes, or minutes and seconds.</summary>
    public static string ChangeTimeToString(int seconds) => seconds switch
    {
        >= Day => string.Format(Localization.Get("IDS_COMMON_COLLECTACTIVITY_1"), seconds / Day + 1),
        >= Hour => $"{seconds / Hour:00}:{seconds % Hour / Minute:00}",
        _ => $"{seconds / Minute:00}:{seconds % Minute:00}",
    };

    /// <summary>A name for a player who chose none, in the player's language; null when the system does not tell one.</summary>
    public static string? GetInitialName()
    {
        var language = PrefsWrap.GetLanguage();
        if (language.Length == 0)
        {
            var system = ApplicationWrap.GetLanguage();
            if (system.Length == 0)
                return null;
            language = SystemLanguage.NameOf(system);
        }

        var table = ConfigManager.Instance.playerNameConfManConfMan;
        var names = table.GetInfo(table.GetInfoPlayerName(NamesOf(language)) ? NamesOf(language) : EnglishNames)!.awardItemList;
        return names[World.Current.Sparkle.Range(0, names.Count)];
    }

    /// <summary>The list of names that belongs to a language.</summary>
    static string NamesOf(string language) => GameLanguage.Find(language)?.PlayerNames ?? language;
}
