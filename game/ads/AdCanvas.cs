/// <summary>The canvases of ads, which outlive scenes. The banner lies above the windows, the other two above the loading screen too.</summary>
static class AdCanvas
{
    public const int Banner = 800, BlackScreen = 2000, Placeholder = 2001;

    public static SceneObject Create(string name, int order)
    {
        var canvas = Canvas.Create(name, order);
        (canvas.Layer, canvas.Object.Survives) = (Layers.UILayer, true);
        return canvas.Object;
    }
}
