/// <summary>Tells which version of the game this is.</summary>
public static class PlatformFunc
{
    static readonly Version Built = typeof(PlatformFunc).Assembly.GetName().Version!;

    public static int GetVersionCode() => GameConfig.Instance.version;

    /// <summary>Major, minor and patch.</summary>
    public static int[] GetAppVersion() => [Built.Major, Built.Minor, Built.Build];

    public static string version2str(int[] version) => version.Length == 3 ? string.Join('.', version) : "";

    /// <summary>No numbers for a text that is no version.</summary>
    public static int[] str2version(string text) =>
        Version.TryParse(text, out var read) && read.Build >= 0 ? [read.Major, read.Minor, read.Build] : [];

    /// <summary>Empty: only a server would need to tell computers apart.</summary>
    public static string GetDeviceID() => "";
}
