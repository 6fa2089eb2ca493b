using System.Net;
using System.Net.Sockets;

namespace Zintaro.Bench;

/// <summary>A player's folder for one measurement, so that saves and reports reach the disk as they do in the game.</summary>
sealed class Profile : IDisposable
{
    readonly TcpListener _server = new(IPAddress.Loopback, 0);

    /// <param name="silentServer">Whether calls and records go to a server that takes every connection and never answers.</param>
    public Profile(bool silentServer)
    {
        if (!silentServer)
            return;
        _server.Start();
        var address = $"http://{_server.LocalEndpoint}";
        File.WriteAllText(Path.Combine(Folder, BuildSettings.PlayersFileName), $"server={address}\nlog={address}");
    }

    public string Folder { get; } = Directory.CreateTempSubdirectory("zintaro-").FullName;

    public void Dispose()
    {
        _server.Dispose();
        Directory.Delete(Folder, recursive: true);
    }
}
