using System.Text;

/// <summary>Posts over the network, off the main thread. Addresses come from a <see cref="ServiceAddress"/>, which has checked them.</summary>
public sealed class HttpTransport : Singleton<HttpTransport>, IWebTransport, IDisposable
{
    /// <summary>In bytes. A thousand rows of a ranking take less than half of it.</summary>
    const int LongestAnswer = 256 << 10;

    readonly Lazy<HttpClient> _direct = new(() => MakeClient(usesProxy: false)), _abroad = new(() => MakeClient(usesProxy: true));
    readonly CancellationTokenSource _worldEnds = new();

    /// <summary>The real time after which a request is given up.</summary>
    public TimeSpan Patience { get; set; } = TimeSpan.FromSeconds(10);

    /// <summary>How many requests this world has sent.</summary>
    public int Sent { get; private set; }

    public IEnumerator<Wait> Post(WebPost post, Action<WebAnswer> answered)
    {
        Sent++;
        var (patience, worldEnds) = (Patience, _worldEnds.Token);
        var request = Task.Run(() => Send(post, patience, worldEnds));
        do
            yield return Wait.Frame;
        while (!request.IsCompleted);
        answered(request.Result);
    }

    public void Dispose()
    {
        _worldEnds.Cancel();
        foreach (var client in new[] { _direct, _abroad }.Where(client => client.IsValueCreated))
            client.Value.Dispose();
    }

    /// <summary>It follows no redirection: that would lead to an address that nobody has checked.</summary>
    static HttpClient MakeClient(bool usesProxy) =>
        new(new SocketsHttpHandler { AllowAutoRedirect = false, UseCookies = false, UseProxy = usesProxy })
        {
            MaxResponseContentBufferSize = LongestAnswer,
        };

    async Task<WebAnswer> Send(WebPost post, TimeSpan patience, CancellationToken worldEnds)
    {
        try
        {
            using var limit = CancellationTokenSource.CreateLinkedTokenSource(worldEnds);
            limit.CancelAfter(patience);
            using var request = new HttpRequestMessage(HttpMethod.Post, post.Address);
            request.Content = new ByteArrayContent(Encoding.UTF8.GetBytes(post.Body));
            foreach (var (name, value) in post.Headers)
                if (name == WebPost.ContentType)
                    request.Content.Headers.Add(name, value);
                else
                    request.Headers.Add(name, value);

            // Plain http is meant for this computer, so it never goes to a proxy.
            var client = request.RequestUri!.IsLoopback ? _direct : _abroad;
            using var answer = await client.Value.SendAsync(request, limit.Token);
            return new WebAnswer((int)answer.StatusCode, Encoding.UTF8.GetString(await answer.Content.ReadAsByteArrayAsync(limit.Token)));
        }
        catch (Exception e) when (e is HttpRequestException or IOException or OperationCanceledException or FormatException
            or ObjectDisposedException)
        {
            // Its message stays out of the log: it may quote a header.
            return WebAnswer.None;
        }
    }
}
