/// <summary>Makes a picture two thirds as wide as the screen, in its own proportions.</summary>
public sealed class LoadingImageControl1 : Component
{
    public SceneObject? imagebg { get; set; }

    protected override void OnStart()
    {
        if (imagebg?.Get<Frame>() is not { Size.X: > 0 } frame)
            return;
        var width = 2 * (int)World.Drawing.Screen.X / 3;
        frame.Size = new Vector2(width, frame.Size.Y / frame.Size.X * width);
    }
}
