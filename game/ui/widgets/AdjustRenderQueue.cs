/// <summary>Brings the pictures below its object forward, each by its own number.</summary>
public sealed class AdjustRenderQueue : Component
{
    public int[] renderQueueOffsets { get; set; } = [];

    protected override void OnStart()
    {
        foreach (var (view, offset) in Object.GetAllBelow<View>().Zip(renderQueueOffsets))
            view.Order += offset;
    }
}
