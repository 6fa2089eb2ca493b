namespace VoZurovaRevevo.Core;

/// <summary>A mail with one file, and the account that sends it.</summary>
public sealed record Mail(string Subject, string File, string From, string Password, string To);
