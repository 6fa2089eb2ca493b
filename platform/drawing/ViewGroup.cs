namespace Zintaro.Platform;

/// <summary>Draws all views below its object together, as if they were one picture. Its colour multiplies theirs.</summary>
public class ViewGroup : View
{
    /// <summary>Draws parents before their children and siblings in their order, as canvases do.</summary>
    /// <remarks>Views below with a layer of their own then leave the group and are drawn where that layer says.</remarks>
    public bool KeepsTreeOrder { get; set; }

    internal DrawOrder Members { get; } = new();

    protected internal override void Draw(DrawList list) => Members.Draw(list);
}
