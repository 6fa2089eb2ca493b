using System.Collections.Concurrent;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography.X509Certificates;
using System.Text;

namespace Zintaro.Tests;

/// <summary>A real HTTP server on this computer. It decides its answers on the test's thread, so a test needs no lock.</summary>
sealed class LoopbackServer : IDisposable
{
    readonly TcpListener _listener = new(IPAddress.Loopback, 0);
    readonly CancellationTokenSource _end = new();
    readonly ConcurrentQueue<(WebPost Post, TaskCompletionSource<Reply> Reply)> _waiting = new();

    public LoopbackServer()
    {
        _listener.Start();
        _ = Task.Run(Listen);
    }

    /// <summary>Writes an answer to the connection, which is closed afterwards.</summary>
    public delegate Task Reply(Stream connection, CancellationToken end);

    /// <summary>Keeps the connection open, and says nothing.</summary>
    public static Reply Silence => static (_, end) => Task.Delay(Timeout.Infinite, end);

    /// <summary>Such as "http://127.0.0.1:40123".</summary>
    public string Address => $"{(Certificate is null ? "http" : "https")}://{_listener.LocalEndpoint}";

    /// <summary>With one it speaks https.</summary>
    public X509Certificate2? Certificate { get; init; }

    /// <summary>The requests in the order of their arrival. Their address is the path alone.</summary>
    public List<WebPost> Arrived { get; } = [];

    public Func<WebPost, Reply> Answer { get; set; } = static _ => With(200);

    public static Reply With(int status, string body = "") =>
        Raw($"HTTP/1.1 {status} Status\r\nConnection: close\r\nContent-Length: {Encoding.UTF8.GetByteCount(body)}\r\n\r\n{body}");

    public static Reply Raw(string text) => async (connection, end) => await connection.WriteAsync(Encoding.UTF8.GetBytes(text), end);

    /// <summary>Steps the world and answers requests until <paramref name="done"/> holds. The network takes real time, so this does too.</summary>
    public void RunUntil(World world, Func<bool> done)
    {
        var giveUp = Task.Delay(TimeSpan.FromSeconds(60));
        while (!done())
        {
            Assert.False(giveUp.IsCompleted, $"Still waiting, after: {string.Join(", ", Arrived.Select(post => post.Name))}");
            Serve();
            world.Step();
            Thread.Sleep(1);
        }
    }

    /// <summary>Answers the requests that have come in. Until then they wait.</summary>
    public void Serve()
    {
        while (_waiting.TryDequeue(out var request))
        {
            Arrived.Add(request.Post);
            request.Reply.SetResult(Answer(request.Post));
        }
    }

    public void Dispose()
    {
        _end.Cancel();
        _listener.Dispose();
    }

    static async Task<WebPost> Read(Stream connection, CancellationToken end)
    {
        // Latin-1 gives a character for each byte, as the length of the body counts them.
        using var reader = new StreamReader(connection, Encoding.Latin1, leaveOpen: true);
        var path = await reader.ReadLineAsync(end) is { } first && first.Split(' ') is ["POST", var target, _]
            ? target
            : throw new IOException("No POST came.");
        var headers = new Dictionary<string, string>();
        while ((await reader.ReadLineAsync(end))?.Split(": ", 2) is [var name, var value])
            headers[name] = value;
        var body = new char[int.Parse(headers.GetValueOrDefault("Content-Length", "0"))];
        if (body.Length > 0)
            await reader.ReadBlockAsync(body, end);

        var post = new WebPost(path, Encoding.UTF8.GetString(Encoding.Latin1.GetBytes(body)));
        foreach (var (name, value) in headers)
            post.Headers[name] = value;
        return post;
    }

    async Task Listen()
    {
        while (true)
            _ = Talk(await _listener.AcceptTcpClientAsync(_end.Token));
    }

    async Task Talk(TcpClient client)
    {
        using Stream connection = Certificate is null ? client.GetStream() : new SslStream(client.GetStream());
        if (connection is SslStream secure)
            await secure.AuthenticateAsServerAsync(Certificate!);
        var reply = new TaskCompletionSource<Reply>(TaskCreationOptions.RunContinuationsAsynchronously);
        _waiting.Enqueue((await Read(connection, _end.Token), reply));
        await (await reply.Task.WaitAsync(_end.Token))(connection, _end.Token);
    }
}
