using System.Numerics;
using Zintaro.Platform;

namespace Zintaro.Gallery;

/// <summary>Pictures: turned, mirrored, tinted, faded, brightened by light.</summary>
static class Sprites
{
    [GalleryScene("sprites")]
    static void Build(World world)
    {
        world.Drawing.Background = Color.Hex("#2B2869");
        world.Drawing.Camera.Position = new Vector3(4, 4, 0);
        var red = Samples.Stone("#FF3E3A", "#C00234", "#680222");
        var blue = Samples.Stone("#3EAAFF", "#0C4CD4", "#0A2070");
        for (var row = 0; row < 9; row++)
            for (var column = 0; column < 9; column++)
                new SceneObject("stone") { LocalPosition = new Vector3(column, row, 0) }.Add<SpriteView>(view => view.Sprite = (row + column) % 2 == 0 ? red : blue);
    }
}
