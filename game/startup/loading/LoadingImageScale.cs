/// <summary>Scales an object that was made for a screen <see cref="STAND_WIDTH"/> wide to the real one.</summary>
public sealed class LoadingImageScale : Component
{
    public const int STAND_WIDTH = 960;

    public float scale { get; set; } = 1;

    protected override void OnStart()
    {
        if (World.Drawing.Screen.X != STAND_WIDTH)
            scale = World.Drawing.Screen.X / STAND_WIDTH;
        Object.LocalScale = new Vector2(scale);
    }
}
