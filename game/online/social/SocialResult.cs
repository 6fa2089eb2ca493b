/// <summary>An answer of the social network: its text, or what went wrong.</summary>
public sealed record SocialResult(string RawResult = "", string? Error = null);
