namespace VoZurovaRevevo.Core;

/// <summary>Items that the player got, and from where: for the reports.</summary>
public readonly record struct PropsGained(OutputType source, propsType type, int amount, int minutes) : IPayload<PropsGained>, IRaisedPayload
{
    public object?[] Values => [source, type, amount, minutes];

    public static PropsGained? Read(object? param) =>
        param is object?[] and [OutputType source, propsType type, int amount, int minutes] ? new(source, type, amount, minutes) : null;
}
