/// <summary>An HTTP POST. It is no record, so that printing one shows no token.</summary>
public sealed class WebPost(string address, string body)
{
    public const string ContentType = "Content-Type", Authorization = "Authorization";

    public string Address => address;

    public string Body => body;

    public Dictionary<string, string> Headers { get; } = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The last part of the address, such as "guestlogin".</summary>
    public string Name => address[(address.LastIndexOf('/') + 1)..];
}
