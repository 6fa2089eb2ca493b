namespace VoZurovaRevevo.Core;

/// <summary>Keys and accounts that whoever builds the game adds to it; the source has none of them.</summary>
/// <remarks>They stand in "Data/Build.txt" beside the shipped files. What is missing there is not configured, and its feature says so.</remarks>
public sealed class BuildSettings : Singleton<BuildSettings>
{
    public const string FileName = "Data/Build.txt";

    readonly Dictionary<string, string> _values =
        SettingLines.Read(World.Current.Files.ReadContent(FileName) is { } bytes ? AssetSyncLoader.Text(bytes) : null);

    /// <summary>The key of the settings cipher: 32 letters and digits.</summary>
    public string CipherKey => Need("cipherKey");

    /// <summary>The first vector of the settings cipher: 16 letters and digits.</summary>
    public string CipherVector => Need("cipherVector");

    /// <summary>The 15 numbers by which the texts of levels are scrambled, separated by commas.</summary>
    public string LevelKey => Need("levelKey");

    public string? MailServer => Find("mailServer");

    /// <summary>The address that sends the log, and receives it.</summary>
    public string? MailAccount => Find("mailAccount");

    public string? MailPassword => Find("mailPassword");

    string? Find(string key) => _values.GetValueOrDefault(key) is { Length: > 0 } value ? value : null;

    string Need(string key) => Find(key) ?? throw new InvalidOperationException($"This build is not configured for it: {FileName} has no {key}.");
}
