using System.Numerics;

namespace Zintaro.Platform;

/// <summary>What a frame shows, as corners in the order of drawing.</summary>
public sealed class DrawList
{
    /// <summary>Adds four corners: bottom left, bottom right, top right, top left.</summary>
    public void Quad(Texture texture, Blend blend, in Vertex a, in Vertex b, in Vertex c, in Vertex d)
    {
    }
}
