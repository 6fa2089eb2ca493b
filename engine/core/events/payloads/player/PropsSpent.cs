namespace VoZurovaRevevo.Core;

/// <summary>Items that the player used, and on what: for the reports.</summary>
public readonly record struct PropsSpent(ConsumeType purpose, propsType type, int amount, bool isUnlimited) : IPayload<PropsSpent>, IRaisedPayload
{
    public object?[] Values => [purpose, type, amount, isUnlimited];

    public static PropsSpent? Read(object? param) =>
        param is object?[] and [ConsumeType purpose, propsType type, int amount, bool isUnlimited]
            ? new(purpose, type, amount, isUnlimited)
            : null;
}
