namespace Zintaro.Gallery;

/// <summary>What lies behind a window that is shown alone.</summary>
static class Backdrop
{
    /// <summary>The main canvas of the scene. Where there is no scene yet, a picture stands for one.</summary>
    public static SceneObject Canvas(string picture = "background_play")
    {
        if (World.Current.Scenes.Find(Canvases.Main) is { } standing)
            return standing;

        var canvas = Canvases.Create().Object;
        canvas.Add<GameAudio>();
        var ground = new SceneObject("ground", canvas);
        ground.Add<Image>().Sprite = World.Current.Get<Pictures>().Find(picture);
        ground.Add<ImageFillScreen>();
        return canvas;
    }
}
