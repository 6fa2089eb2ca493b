namespace Zintaro.Platform;

/// <summary>Draws all views below its object together, as if they were one picture. Its colour multiplies theirs.</summary>
public class ViewGroup : View
{
    /// <summary>Draws parents before their children and siblings in their order, as canvases do.</summary>
    /// <remarks>Views below with a layer of their own then leave the group and are drawn where that layer says.</remarks>
    public bool KeepsTreeOrder { get; set; }

    internal DrawOrder Members { get; } = new();

    /// <summary>What is faded out is left out, or a frame would wait for pages of which it shows nothing.</summary>
    protected internal override void Draw(DrawList list)
    {
        if (Alpha > 0)
            Members.Draw(list);
    }
}
