using System.Runtime.InteropServices;

namespace Zintaro.Platform;

/// <summary>A corner of something drawn: its place, its place on the page (0 to 1, from the top left), its premultiplied colour.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly struct Vertex(Vector2 position, Vector2 texture, uint color)
{
    public readonly Vector2 Position = position;
    public readonly Vector2 Texture = texture;
    public readonly uint Color = color;
}
