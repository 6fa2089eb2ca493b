namespace VoZurovaRevevo.Client;

/// <content>Which server is spoken to.</content>
public sealed partial class Qv_Client
{
    public const string AddressFile = "ServerAddress.ini";

    ServiceAddress _api_url = ServiceAddress.Local, _api_url_local = ServiceAddress.Local;

    /// <summary>False is what the player is told as "no network". The local server needs none.</summary>
    public static bool IsReachable => Current.IsReachable;

    /// <summary>Whether all rivals are played by the server within the game.</summary>
    public static bool PlaysWithComputers => Current == ServiceAddress.Local;

    /// <summary>The editor has an address of its own. Setting this sets both.</summary>
    public ServiceAddress Address
    {
        get => QvGameData.isEditor ? _api_url_local : _api_url;
        set => _api_url = _api_url_local = value;
    }

    /// <summary>The transport that belongs to the address, until another is set.</summary>
    public IWebTransport Transport
    {
        get => field
            ?? (Address == ServiceAddress.Local ? Responder.Instance
                : Address == ServiceAddress.Off ? new NoTransport() : HttpTransport.Instance);
        set;
    }

    /// <summary>As long as there is no client the settings name it.</summary>
    static ServiceAddress Current => instance?.Address ?? BuildSettings.Instance.Server ?? ServiceAddress.Local;

    /// <summary>Empty where no request goes to the network.</summary>
    public string GetApiUrl() => Address.Base ?? "";

    /// <summary>The setting "server" decides. Without it the shipped <see cref="AddressFile"/> does, if there is one.</summary>
    public void ReadServerAddress()
    {
        var ofSettings = BuildSettings.Instance.Server;
        Address = ofSettings ?? ServiceAddress.Local;
        if (ofSettings is not null || World.Files.ReadContent(AddressFile) is null
            || ServerJson.ReadObject(AssetSyncLoader.LoadTextFileFromStreamingAsset(AddressFile) ?? "") is not { } file)
            return;

        if (file.Text("local_address") is { } local)
            _api_url_local = ServiceAddress.Read(
                local.Contains("http") ? local : $"http://{local}:5001/api/v1", "local_address", allowsHttp: true);
        if (file.Text("remote_address") is { } host)
            _api_url = ServiceAddress.Read($"https://{host}:5011/api/v1", "remote_address");
    }
}
