/// <summary>The HTTP status and the body of an answer.</summary>
public readonly record struct WebAnswer(int Status, string Body = "")
{
    public const int Ok = 200;

    /// <summary>No whole answer came: no connection, a bad certificate, too late, too long or cut off.</summary>
    public static WebAnswer None => new(0);

    /// <summary>Also for a redirection, which nobody follows.</summary>
    public bool IsFailure => Status is < 200 or > 299;
}
