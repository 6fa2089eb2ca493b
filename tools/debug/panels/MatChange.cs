using Zintaro.Qa;

namespace ZintaroTools;

/// <summary>Tries ways of drawing on all pictures below some objects.</summary>
public sealed class MatChange : DebugPanel
{
    public SceneObject[] goArray { get; set; } = [];

    public Blend blinkMat { get; set; } = Blend.Additive;

    public Blend alphaMat { get; set; } = Blend.Normal;

    protected override void Draw(IDebugGui gui)
    {
        const float intensity = 1.5f;
        using var disabled = gui.Disabled(goArray.Length == 0);
        Offer("Set Mat", static view => view.Brightness = intensity - 1);
        Offer("Set Alpha", static view => view.Alpha = 0.5f);
        Offer("Change Mat 1", view => view.Blend = blinkMat);
        Offer("Change Mat 2", view => view.Blend = alphaMat);

        void Offer(string label, Action<SpriteView> change)
        {
            if (gui.Button(label))
                Array.ForEach(goArray, holder => holder.GetAllBelow<SpriteView>().ForEach(change));
        }
    }
}
