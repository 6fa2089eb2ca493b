using System.Numerics;

namespace Zintaro.Tests;

public sealed class TinyPictureTests
{
    [Theory]
    [InlineData(false, "sign sign")]
    [InlineData(true, "sign sign_tiny")]
    public void A_tiny_twin_is_drawn_from_the_copy_that_was_packed_for_it(bool isTiny, string pages)
    {
        using var shop = new Workshop();
        shop.Write("art/all/sign.svg", """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><rect width="64" height="64" fill="#F00"/></svg>""");
        shop.Write("art/all/art.txt", "sign page=own\nsign_tiny like sign scale=.25\n");
        Assert.Empty(shop.Pack());

        using var world = shop.Open();
        var original = new SceneObject("original");
        original.Add<SpriteView>().Sprite = world.Get<Pictures>().Find("sign");
        var twin = new SceneObject("twin") { LocalPosition = new Vector3(2, 0, 0) };
        twin.Add<TwinView>(view =>
        {
            view.Original = original;
            view.IsTiny = isTiny;
        });
        world.Step();
        var list = new DrawList();
        world.Drawing.Draw(list);

        var drawn = list.Batches.ToArray().SelectMany(static batch => Enumerable.Repeat(batch.Texture.Name, batch.QuadCount));
        Assert.Equal(pages, string.Join(' ', drawn));
        var corners = list.Corners;
        Assert.Equal(corners[0].Position + new Vector2(2, 0), corners[4].Position);
        Assert.Equal(corners[2].Position + new Vector2(2, 0), corners[6].Position);
    }
}
