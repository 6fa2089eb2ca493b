namespace VoZurovaRevevo.Core;

/// <summary>Coins or lives that fly to a counter of the map.</summary>
/// <param name="start">A place in the world.</param>
/// <param name="end">The counter's place in the world.</param>
/// <param name="type"><see cref="Coins"/> or <see cref="Lives"/>.</param>
/// <param name="count">How many pieces fly.</param>
/// <param name="raise">Whether the counter is lifted above the windows meanwhile.</param>
public readonly record struct CounterFlight(Vector3 start, Vector3 end, int type, int count, bool raise = true) : IPayload<CounterFlight>, IRaisedPayload
{
    public const int Coins = 0, Lives = 1;

    public object?[] Values => [start, end, type, count, raise];

    public static CounterFlight? Read(object? param) => (param as object?[]) switch
    {
        [Vector3 start, Vector3 end, int type, int count] => new(start, end, type, count, true),
        [Vector3 start, Vector3 end, int type, int count, bool raise] => new(start, end, type, count, raise),
        _ => null,
    };
}
