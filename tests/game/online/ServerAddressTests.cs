using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;

namespace Zintaro.Tests;

public sealed class ServerAddressTests
{
    const string Both = """{"local_address":"desk.example","remote_address":"play.example"}""";

    [Theory]
    [InlineData("", null, false, "", true)]
    [InlineData("server=off", Both, false, "", false)]
    [InlineData("server=local", Both, true, "", true)]
    [InlineData("server=https://play.example/v2/", Both, true, "https://play.example/v2", false)]
    [InlineData("server=http://localhost:5001/api", null, false, "http://localhost:5001/api", true)]
    [InlineData("server=http://[::1]:5001", null, false, "http://[::1]:5001", true)]
    [InlineData("", Both, false, "https://play.example:5011/api/v1", false)]
    [InlineData("", Both, true, "http://desk.example:5001/api/v1", false)]
    [InlineData("", """{"local_address":"http://desk.example/x"}""", true, "http://desk.example/x", false)]
    [InlineData("", """{"local_address":"desk.example","remote_address":5}""", false, "", true)]
    [InlineData("", "remote_address=play.example", false, "", true)]
    public void The_settings_or_the_shipped_file_name_it(string line, string? file, bool inEditor, string url, bool needsNoNetwork)
    {
        using var guest = new Guest(settings: line, prepare: world =>
        {
            if (file is not null)
                world.Files.ReplaceContent(Qv_Client.AddressFile, Encoding.UTF8.GetBytes(file));
        });
        QvGameData.isEditor = inEditor;

        Assert.Equal(url, Qv_Client.instance!.GetApiUrl());
        guest.World.Device.OnlineSource = () => false;
        Assert.Equal(needsNoNetwork, Qv_Client.IsReachable);
        guest.World.Device.OnlineSource = () => true;
        Assert.Equal(line != "server=off", Qv_Client.IsReachable);
    }

    [Theory]
    [InlineData("http://me:secret@play.example/api")]
    [InlineData("http://localhost.play.example")]
    [InlineData("http://127.0.0.1@play.example")]
    [InlineData("file:///secret")]
    [InlineData("play.example")]
    public void An_unsafe_address_is_refused_before_anything_is_sent(string address)
    {
        using var guest = new Guest(settings: $"server={address}");

        var answers = Guest.Send(ServerCall.GetStarRanking);
        guest.Settle();

        Assert.Equal((0, 0, false), (Assert.Single(answers).Status, HttpTransport.Instance.Sent, Qv_Client.IsReachable));
        Assert.Equal(["\"server\" is turned off: its address must be https, or http to this computer."], guest.Warnings);
    }

    [Fact]
    public void A_server_whose_certificate_nobody_has_signed_gets_nothing()
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        using var made = new CertificateRequest("CN=127.0.0.1", key, HashAlgorithmName.SHA256)
            .CreateSelfSigned(DateTimeOffset.UnixEpoch, DateTimeOffset.UnixEpoch.AddYears(500));
        // Windows serves only with a key that was loaded.
        using var certificate = X509CertificateLoader.LoadPkcs12(made.Export(X509ContentType.Pkcs12), password: null);
        using var server = new LoopbackServer { Certificate = certificate };
        using var guest = new Guest(settings: $"server={server.Address}");

        var answers = Guest.Send(ServerCall.GetStarRanking);
        server.RunUntil(guest.World, () => answers.Count > 0);

        Assert.Equal((0, 1), (answers[0].Status, HttpTransport.Instance.Sent));
        Assert.Empty(server.Arrived);
    }

    [Fact]
    public void A_damaged_settings_file_costs_a_line_and_leaves_the_local_server()
    {
        using var guest = new Guest(settings: "\0\u00ff\u0001=\n=\nadVideo=l\0cal");

        Assert.True(guest.IsAccepted(ServerCall.GetStarRanking));
        Assert.Equal((3, StandIn.Local), (guest.Warnings.Count(), BuildSettings.Instance.AdVideo));
    }
}
