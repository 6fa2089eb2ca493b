namespace VoZurovaRevevo.Core;

/// <summary>Two shakes of the screen, one after the other.</summary>
public readonly record struct TwoScreenJolts(ScreenJolts first, ScreenJolts second) : IPayload<TwoScreenJolts>, IRaisedPayload
{
    public object?[] Values => [.. first.Values, .. second.Values];

    public static TwoScreenJolts? Read(object? param) =>
        param is object?[] { Length: 8 } values && ScreenJolts.Read(values[..4]) is { } first && ScreenJolts.Read(values[4..]) is { } second
            ? new(first, second)
            : null;
}
