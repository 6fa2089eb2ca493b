namespace Zintaro.Gallery;

/// <summary>A dark layer with holes that grow by themselves and join where they touch.</summary>
static class Dim
{
    [GalleryScene("dim")]
    static void Build(World world)
    {
        world.Drawing.Background = Color.Hex("#413F94");
        world.Drawing.Camera.Position = new Vector3(4, 4, 0);
        var yellow = Samples.Stone("#FFE43C", "#F89E00", "#8A4600");
        for (var x = 0; x < 9; x++)
            for (var y = 0; y < 9; y++)
                At(x, y).Add<SpriteView>(view => view.Sprite = yellow);

        new SceneObject("dim").Add<DimView>().Layer = Layers.Effect;
        foreach (var (x, y) in new[] { (1, 2), (2, 2), (3, 2), (3, 3), (3, 4), (6, 7) })
            At(x, y).Add<DimHole>();
        var growing = At(6, 3);
        growing.Add<DimHole>();
        growing.Add<Grower>();
    }

    static SceneObject At(float x, float y) => new("cell") { LocalPosition = new Vector3(x, y, 0) };

    sealed class Grower : Component
    {
        protected override void OnStep() => Object.LocalScale = new Vector2(1.5f + MathF.Sin((float)Clock.Now * 2));
    }
}
