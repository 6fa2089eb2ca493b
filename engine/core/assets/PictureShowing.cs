namespace VoZurovaRevevo.Core;

/// <summary>The short way to an object that is a picture.</summary>
public static class PictureShowing
{
    /// <summary>Shows a shipped picture.</summary>
    public static SpriteView Showing(this SceneObject thing, string picture, string layer, int order) =>
        thing.Showing(PictureNames.Find(picture), layer, order);

    public static SpriteView Showing(this SceneObject thing, Sprite? picture, string layer, int order) => thing.Add<SpriteView>(view =>
    {
        view.Sprite = picture;
        view.Layer = layer;
        view.Order = order;
    });
}
