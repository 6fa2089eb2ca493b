using System.Numerics;
using Zintaro.Platform;

namespace Zintaro.Gallery;

/// <summary>Mouse and keys: a stone follows the pointer, and the log tells what it saw.</summary>
static class Hands
{
    [GalleryScene("hands")]
    static void Build(World world)
    {
        world.Drawing.Background = Color.Hex("#2B2869");
        new SceneObject("stone").Add<Follower>();
    }

    sealed class Follower : Component
    {
        protected override void OnWake() => Object.Add<SpriteView>(view => view.Sprite = Samples.Stone("#3EAAFF", "#0C4CD4", "#0A2070"));

        protected override void OnStep()
        {
            var input = World.Input;
            var pointer = input.Pointer;
            Position = new Vector3(World.Drawing.Camera.ToWorld(pointer.Position), 0);
            if (pointer.Pressed)
                Log.Info($"pressed {pointer.Button} at {pointer.Position.X:0} {pointer.Position.Y:0}");
            if (pointer.Released)
                Log.Info($"released {pointer.Button} at {pointer.Position.X:0} {pointer.Position.Y:0}");
            if (pointer.Wheel != 0)
                Log.Info($"wheel {pointer.Wheel}");
            if (input.Typed.Length > 0)
                Log.Info($"typed {input.Typed}");
            foreach (var key in Enum.GetValues<Key>())
                if (input.IsPressed(key))
                    Log.Info($"key {key}");
        }
    }
}
