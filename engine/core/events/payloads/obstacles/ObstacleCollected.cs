namespace VoZurovaRevevo.Core;

/// <summary>An obstacle that is done with, under the name that targets know it by.</summary>
public readonly record struct ObstacleCollected(string name, SceneObject obstacle) : IPayload<ObstacleCollected>
{
    public static ObstacleCollected? Read(object? param) =>
        param is object?[] and [string name, SceneObject obstacle] ? new(name, obstacle) : null;
}
