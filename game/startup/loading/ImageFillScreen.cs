/// <summary>Lets a picture cover all of its parent in its own proportions, whatever the shape of the screen.</summary>
public sealed class ImageFillScreen : Component
{
    Vector2 _covered;

    Vector2 Room => Object.Parent?.Get<Frame>()?.Size ?? Vector2.Zero;

    public void ScaleImage(Image? image)
    {
        _covered = Room;
        if (image?.Sprite is not { } sprite)
            return;
        var fit = Room / sprite.Size;
        image.Frame.Hold(Anchor.Center, sprite.Size * MathF.Max(fit.X, fit.Y));
    }

    protected override void OnWake() => ScaleImage(Get<Image>());

    protected override void OnLateStep()
    {
        if (Room != _covered)
            ScaleImage(Get<Image>());
    }
}
