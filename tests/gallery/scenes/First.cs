namespace Zintaro.Gallery;

/// <summary>The place to begin: a picture that moves, fades and answers a click.</summary>
static class First
{
    [GalleryScene("first")]
    static void Build(World world)
    {
        var star = new SceneObject("star");
        star.Add<SpriteView>().Sprite = world.Get<Pictures>().Find("star");
        star.MoveTo(new Vector2(0, 3), 1).Ease(Ease.OutBack);
        star.FadeTo(0.5f, 1);
        star.Add<Button>().Clicked += () => star.FadeTo(1, 0.3f);
    }
}
