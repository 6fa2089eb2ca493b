using System.Numerics;
using Zintaro.Platform;

namespace Zintaro.Tests;

public class BarTests
{
    static readonly Rect Picture = new(-1, -2, 1, 2);

    readonly Sprite _valley = new Texture("valley", 4, 4).ToSprite(1);
    readonly DrawList _list = new() { Seen = Picture };

    [Theory]
    [InlineData(2, 2)]
    [InlineData(9, 2)]
    [InlineData(1, 3)]
    public void A_background_of_several_pictures_goes_on_to_the_edges_of_the_window_and_darker(float right, float top)
    {
        _list.Picture(_valley, Picture with { Top = 0 }, Color.White);
        _list.Picture(_valley, Picture with { Bottom = 0 }, Color.White);
        _list.Picture(_valley, new Rect(0, 0, 1, 1), Color.White);
        var window = new Rect(-right, -top, right, top);
        _list.AddBars(window);

        var bars = _list.Corners[12..].ToArray();
        Assert.Equal(window, _list.Seen);
        Assert.Equal(16, bars.Length);
        Assert.True(_list.Batches[0].Bounds.Contains(window));
        Assert.All(bars, corner => Assert.True(Math.Abs(corner.Position.X) >= 1 || Math.Abs(corner.Position.Y) >= 2));
        Assert.All(bars, corner => Assert.True(corner.Color >> 24 == 255 && (corner.Color & 255) < 128));
    }

    [Theory]
    [InlineData(0, "valley sign window")]
    [InlineData(0.5f, "valley sign valley window")]
    [InlineData(1, "valley window")]
    public void A_curtain_lays_the_background_over_the_scene_and_at_last_spares_its_drawing(float alpha, string pages)
    {
        using var stage = new Drawing.Stage();
        stage.Show(page: _valley.Texture).Object.LocalScale = new Vector2(100);
        stage.Show(page: new Texture("sign", 100, 100));
        new SceneObject("curtain").Add<CurtainView>().Alpha = alpha;
        stage.Show(page: new Texture("window", 100, 100));
        Assert.Equal(pages, string.Join(' ', stage.Draw().Batches.ToArray().Select(batch => batch.Texture.Name)));
    }

    [Fact]
    public void What_does_not_cover_the_picture_is_no_background()
    {
        _list.Picture(_valley, Rect.Around(Vector2.Zero, Vector2.One), Color.White);
        _list.AddBars(new Rect(-5, -2, 5, 2));
        Assert.Equal(4, _list.Corners.Length);
    }
}
