using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Zintaro.Platform;

namespace Zintaro.Window;

/// <summary>Takes pictures of worlds that run without a window, of as many as wanted with one graphics device.</summary>
public sealed class Darkroom : Game
{
    readonly DrawList _list = new();
    readonly Painter _painter;

    public Darkroom()
    {
        _ = new GraphicsDeviceManager(this) { GraphicsProfile = GraphicsProfile.HiDef, PreferredBackBufferWidth = 64, PreferredBackBufferHeight = 64 };
        RunOneFrame();
        _painter = new Painter(GraphicsDevice);
    }

    /// <summary>What <paramref name="world"/> shows now, in the size of its screen.</summary>
    public Platform.Texture Take(World world)
    {
        world.Drawing.Draw(_list);
        var picture = _painter.Aside((int)world.Drawing.Screen.X, (int)world.Drawing.Screen.Y, () => _painter.Paint(_list, world.Drawing.Background));
        // The card lets go of the pages of earlier worlds only between two frames.
        RunOneFrame();
        return picture;
    }

    protected override void UnloadContent() => _painter.Dispose();
}
