namespace VoZurovaRevevo.Core;

/// <summary>What whoever builds the game adds to it, and what the player may set otherwise.</summary>
/// <remarks>
/// The <c>key=value</c> lines stand in "Data/Build.txt" among the shipped files and in "Settings.txt" in the player's folder, which wins.
/// A new setting is a property, a line in the constructor and a row in docs/settings.md. What is missing is not configured, and its feature says so.
/// </remarks>
public sealed class BuildSettings : Singleton<BuildSettings>
{
    public const string FileName = "Data/Build.txt", PlayersFileName = "Settings.txt";

    readonly string? _cipherKey, _cipherVector, _levelKey;
    readonly Dictionary<Link, string?> _links;

    public BuildSettings()
    {
        var files = World.Current.Files;
        var sheet = new SettingSheet(files.ReadContent(FileName) is { } bytes ? AssetSyncLoader.Text(bytes) : null, ReadPlayersFile(files));
        _cipherKey = sheet.Secret("cipherKey");
        _cipherVector = sheet.Secret("cipherVector");
        _levelKey = sheet.Secret("levelKey");
        MailPassword = sheet.Secret("mailPassword");
        MailServer = NullIfEmpty(sheet.Text("mailServer"));
        MailAccount = NullIfEmpty(sheet.Text("mailAccount"));
        QaMail = NullIfEmpty(sheet.Text("qaMail"));
        SocialSalt = sheet.Secret("socialSalt");
        Server = sheet.Address("server");
        Log = sheet.Address("log");
        HasRemoteConfig = sheet.Choice("remoteConfig", LocalOrOff.Local) == LocalOrOff.Local;
        Social = sheet.Choice("social", StandIn.Off);
        Store = sheet.Choice("store", StoreKind.Local);
        AdVideo = sheet.Choice("adVideo", StandIn.Local);
        AdBanner = sheet.Choice("adBanner", StandIn.Off);
        AdInterstitial = sheet.Choice("adInterstitial", StandIn.Off);
        AdOffer = sheet.Choice("adOffer", StandIn.Off);
        _links = Enum.GetValues<Link>().ToDictionary(link => link, link => NullIfEmpty(sheet.Text(link.ToString())));
        sheet.ReportUnknownKeys();
    }

    enum LocalOrOff { Local, Off }

    /// <summary>The key of the settings cipher: 32 letters and digits.</summary>
    public string CipherKey => Need(_cipherKey, "cipherKey");

    /// <summary>The first vector of the settings cipher: 16 letters and digits.</summary>
    public string CipherVector => Need(_cipherVector, "cipherVector");

    /// <summary>The 15 numbers by which the texts of levels are scrambled, separated by commas.</summary>
    public string LevelKey => Need(_levelKey, "levelKey");

    public string? MailServer { get; }

    /// <summary>The address that sends the log, and receives it.</summary>
    public string? MailAccount { get; }

    public string? MailPassword { get; }

    /// <summary>Signs what friends send each other.</summary>
    public string? SocialSalt { get; }

    /// <summary>The game's server. Null where neither file has the line: then "ServerAddress.ini" may name one.</summary>
    public ServiceAddress? Server { get; }

    /// <summary>Where reports go. Null where neither file has the line: then the tunable "api_service_url" may name a place.</summary>
    public ServiceAddress? Log { get; }

    /// <summary>False makes the cloud services unavailable.</summary>
    public bool HasRemoteConfig { get; }

    public StandIn Social { get; }

    /// <summary>The address to which a tester sends the log of the map's test run.</summary>
    public string? QaMail { get; }

    public StoreKind Store { get; }

    public StandIn AdVideo { get; }

    public StandIn AdBanner { get; }

    public StandIn AdInterstitial { get; }

    /// <summary>The interstitial that offers a reward.</summary>
    public StandIn AdOffer { get; }

    /// <summary>Null for a link that is not set.</summary>
    public string? this[Link link] => _links[link];

    static string? ReadPlayersFile(Files files)
    {
        if (!files.Lasting)
            return null;
        var path = Path.Combine(files.DataFolder, PlayersFileName);
        return File.Exists(path) ? AssetSyncLoader.LoadTextFile(path) : null;
    }

    static string? NullIfEmpty(string value) => value.Length > 0 ? value : null;

    static string Need(string? value, string key) =>
        value ?? throw new InvalidOperationException($"This build is not configured for it: {FileName} has no {key}.");
}
