namespace VoZurovaRevevo.Core;

/// <summary>The name of a call, its arguments, and who hears the answer, if anybody does.</summary>
public readonly record struct CallToServer(string name, Dictionary<string, object?> arguments, Delegate? reply) : IPayload<CallToServer>
{
    public static CallToServer? Read(object? param) =>
        param is object?[] and [string name, Dictionary<string, object?> arguments, (Delegate or null) and var reply]
            ? new CallToServer(name, arguments, (Delegate?)reply)
            : null;
}
