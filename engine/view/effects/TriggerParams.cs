namespace VoZurovaRevevo.Triple;

/// <summary>What an effect tells those that it touches.</summary>
public sealed record TriggerParams(string? OwnerName, int TriggerType = TriggerParams.None)
{
    public const int None = -1;
}
