/// <summary>A flight that waits in a queue of <see cref="FlyGoManager"/>.</summary>
/// <param name="callback">Is called when it has arrived.</param>
public readonly record struct FlyGoInfo(Vector3 startPos, Vector3 targetPos, Vector2 targetScale, Action? callback)
{
    /// <summary>The picture that flies; without one, that of <see cref="itemConfig"/> does.</summary>
    public Sprite? sprite { get; init; }

    public N_ItemConfig? itemConfig { get; init; }

    /// <summary>The object that flies, in the queues of the header's slots.</summary>
    public SceneObject? item_orig { get; init; }
}
