using System.Collections.Concurrent;
using System.Reflection;

namespace VoZurovaRevevo.Core;

/// <summary>Compares what an event carries with what <see cref="EventNames"/> tells of it.</summary>
public static class Payloads
{
    static readonly PayloadAttribute[] Nothing = [new CarriesNothingAttribute()];

    [ProcessWide("Remembers what the attributes of EventNames say, which is the same in all worlds.")]
    static readonly ConcurrentDictionary<string, PayloadAttribute[]?> Shapes = new();

    /// <summary>For the <c>default</c> of a handler: logs that none of its cases could read the event.</summary>
    public static void Unread(string name, object? payload) =>
        World.Current.Log.ErrorOnce($"{name} is ignored: its handler does not read {Describe(payload)}.");

    /// <summary>Runs while the raiser is still on the stack, so that the error names it.</summary>
    internal static void Check(string name, object? payload)
    {
        if (Shapes.GetOrAdd(name, ShapesOf) is not { } shapes)
            return;
        foreach (var shape in shapes)
            if (shape.Fits(payload))
                return;
        var wanted = string.Join(" or ", shapes.Select(static shape => shape.Wanted));
        World.Current.Log.ErrorOnce($"{name} is raised with {Describe(payload)}, but {nameof(EventNames)} says that it carries {wanted}.");
    }

    static PayloadAttribute[]? ShapesOf(string name)
    {
        if (typeof(EventNames).GetField(name) is not { } constant)
            return null;
        return constant.GetCustomAttributes<PayloadAttribute>().ToArray() is [_, ..] told ? told : Nothing;
    }

    static string Describe(object? payload) =>
        payload is object?[] values ? $"[{string.Join(", ", values.Select(Describe))}]" : payload?.GetType().Name ?? "null";
}
