/// <summary>The HTTP status of an answer, and what its body says.</summary>
/// <remarks>The body is read where the answer is made, so that one from the network never holds up a step.</remarks>
public readonly struct WebAnswer(int status, string body = "")
{
    public const int Ok = 200;

    /// <summary>No whole answer came: no connection, a bad certificate, too late, too long or cut off.</summary>
    public static WebAnswer None => new(0);

    public int Status => status;

    public string Body => body;

    /// <summary>Null unless the status is <see cref="Ok"/> and the body a JSON object.</summary>
    public Dictionary<string, object?>? Result { get; } = status == Ok ? ServerJson.ReadObject(body) : null;

    /// <summary>Also for a redirection, which nobody follows.</summary>
    public bool IsFailure => Status is < 200 or > 299;
}
