namespace VoZurovaRevevo.Core;

/// <summary>An object that counts one for a target.</summary>
public readonly record struct TargetCollected(SceneObject item, TargetType type) : IPayload<TargetCollected>
{
    public static TargetCollected? Read(object? param) => param is object?[] and [SceneObject item, TargetType type] ? new(item, type) : null;
}
