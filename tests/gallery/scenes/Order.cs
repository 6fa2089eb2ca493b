namespace Zintaro.Gallery;

/// <summary>What hides what: each pair overlaps, and the red stone must lie in front.</summary>
static class Order
{
    [GalleryScene("order")]
    static void Build(World world)
    {
        world.Drawing.Background = Color.Hex("#2B2869");
        var row = 6f;
        Pair((red, _) => red.Layer = Layers.Cage);
        Pair((red, _) => red.Order = 1);
        Pair((red, _) => red.Object.LocalPosition += new Vector3(0, 0, -1));
        Pair((red, blue) =>
        {
            red.Layer = Layers.Cage;
            blue.Order = 100;
        });

        // The group lies behind, whatever order its members have among themselves.
        Pair((_, blue) =>
        {
            var group = new SceneObject("group").Add<ViewGroup>(view => view.Order = -1);
            blue.Object.Parent = group.Object;
            blue.Order = 100;
        });

        void Pair(Action<SpriteView, SpriteView> change)
        {
            var red = Show(Samples.Stone("#FF3E3A", "#C00234", "#680222"), -0.3f);
            var blue = Show(Samples.Stone("#3EAAFF", "#0C4CD4", "#0A2070"), 0.3f);
            change(red, blue);
            row -= 2;
        }

        SpriteView Show(Sprite sprite, float x) =>
            new SceneObject("stone") { LocalPosition = new Vector3(x, row + x, 0), LocalScale = new Vector2(1.5f) }.Add<SpriteView>(view => view.Sprite = sprite);
    }
}
