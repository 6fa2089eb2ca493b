namespace VoZurovaRevevo.Core;

/// <summary>Draws lines for tools and tests.</summary>
public static class Draw
{
    const string Root = "LineRoot";

    /// <summary>Makes a line that belongs to the caller.</summary>
    /// <param name="layer">Not used: it told cameras which lines to show, and there is one camera.</param>
    /// <param name="sortLayer">What the line passes in front of, one of <see cref="Layers"/>.</param>
    public static SceneObject DrawLine(Vector2 start, Vector2 end, Color color, string layer, string sortLayer)
    {
        var root = World.Current.Scenes.Find(Root) ?? new SceneObject(Root);
        var line = new SceneObject("line", root) { Position = new Vector3(start, 0) };
        line.Add<LineView>(view =>
        {
            view.To = end - start;
            view.Color = color;
            view.Layer = sortLayer;
        });
        return line;
    }
}
