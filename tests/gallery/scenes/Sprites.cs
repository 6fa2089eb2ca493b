namespace Zintaro.Gallery;

/// <summary>Pictures: whole, turned, mirrored, tinted, faded, brightened, stretched and partly filled.</summary>
static class Sprites
{
    [GalleryScene("sprites")]
    static void Build(World world)
    {
        world.Drawing.Background = Color.Hex("#2B2869");
        world.Drawing.Camera.Position = new Vector3(4, 7, 0);
        world.Drawing.Camera.Size = 9;
        var red = Samples.Stone("#FF3E3A", "#C00234", "#680222");
        var white = Samples.Stone("#FFFFFF", "#C9CDEA", "#2A2660");
        var panel = Samples.Panel();

        Show(red, 0, 13);
        Show(red, 2, 13).Object.LocalRotation = 30;
        Show(red, 4, 13).Object.LocalScale = new Vector2(-1, 1);
        Show(red, 6, 13).Object.LocalScale = new Vector2(1.5f);
        Show(red, 8, 13).Alpha = 0.4f;

        Show(white, 0, 11).Color = Color.Hex("#18C244");
        Show(white, 2, 11).Color = Color.Hex("#FFC80A");
        Show(red, 4, 11).Brightness = 0.3f;
        Show(red, 6, 11).Brightness = 0.8f;
        Show(red, 8, 11).Blend = Blend.Additive;

        Show(panel, 0.5f, 8.5f).Size = new Vector2(2, 2);
        Show(panel, 5.5f, 8.5f).Size = new Vector2(6, 2);
        Show(panel, 0.5f, 6.5f).Size = new Vector2(0.4f, 1);
        Show(panel, 5.5f, 6.5f).Size = new Vector2(6, 0.4f);

        var fill = 0.1f;
        foreach (var side in Enum.GetValues<Side>())
        {
            var bar = Show(panel, 4, 5 - 1.2f * (int)side);
            bar.Size = new Vector2(8, 1);
            bar.FillFrom = side;
            bar.Fill = fill += 0.2f;
        }
    }

    static SpriteView Show(Sprite sprite, float x, float y) =>
        new SceneObject("picture") { LocalPosition = new Vector3(x, y, 0) }.Add<SpriteView>(view => view.Sprite = sprite);
}
