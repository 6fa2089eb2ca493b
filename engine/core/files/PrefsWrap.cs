namespace VoZurovaRevevo.Core;

/// <summary>The player's stored values, and the language among them.</summary>
public static class PrefsWrap
{
    public const string LANGUAGE_KEY = "Language_1_8_6";

    static Preferences Store => World.Current.Preferences;

    public static int GetInt(string key, int defaultValue = 0) => Store.GetInt(key, defaultValue);

    public static float GetFloat(string key, float defaultValue = 0) => Store.GetFloat(key, defaultValue);

    public static string GetString(string key, string defaultValue = "") => Store.GetText(key, defaultValue);

    public static void SetInt(string key, int value) => Store.Set(key, value);

    public static void SetFloat(string key, float value) => Store.Set(key, value);

    public static void SetString(string key, string value) => Store.Set(key, value);

    public static void Delete(string key) => Store.Delete(key);

    public static void Save() => Store.Save();

    public static string GetLanguage() => GetString(LANGUAGE_KEY);

    public static void SetLanguage(string v) => SetString(LANGUAGE_KEY, v);

    public static void DeleteLanguageKey() => Delete(LANGUAGE_KEY);
}
