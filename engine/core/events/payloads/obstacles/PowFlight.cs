namespace VoZurovaRevevo.Core;

/// <summary>Where a paw starts its flight to the dog.</summary>
public readonly record struct PowFlight(Vector3 position, string color) : IPayload<PowFlight>
{
    public static PowFlight? Read(object? param) => param is object?[] and [Vector3 position, string color] ? new(position, color) : null;
}
