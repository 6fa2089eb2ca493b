namespace Zintaro.Gallery;

/// <summary>Mouse and keys: a stone follows the pointer, and the screen and the log tell what it saw.</summary>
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
        Label _last = null!;

        protected override void OnWake()
        {
            Object.Add<SpriteView>(view => view.Sprite = Samples.Stone("#3EAAFF", "#0C4CD4", "#0A2070"));
            _last = Canvas.Create("Canvas").Object.Add<Label>(label => label.Text = "Move, press or type");
        }

        protected override void OnStep()
        {
            var input = World.Input;
            var pointer = input.Pointer;
            Position = new Vector3(World.Drawing.Camera.ToWorld(pointer.Position), 0);
            if (pointer.Pressed)
                Tell($"pressed {pointer.Button} at {pointer.Position.X:0} {pointer.Position.Y:0}");
            if (pointer.Released)
                Tell($"released {pointer.Button} at {pointer.Position.X:0} {pointer.Position.Y:0}");
            if (pointer.Wheel != 0)
                Tell($"wheel {pointer.Wheel}");
            if (input.Typed.Length > 0)
                Tell($"typed {input.Typed}");
            foreach (var key in Enum.GetValues<Key>())
                if (input.IsPressed(key))
                    Tell($"key {key}");
        }

        void Tell(string what)
        {
            Log.Info(what);
            _last.Text = what;
        }
    }
}
