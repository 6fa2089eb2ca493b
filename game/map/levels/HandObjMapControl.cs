/// <summary>A hand that can be pressed in place of the level at which it points.</summary>
public sealed class HandObjMapControl : Component
{
    /// <summary>Does what a press on the chosen level does.</summary>
    public void HandObjMapClick() => MapScene.instance?.ButtonOf(Configure.instance.level)?.Get<UILevel>()!.LevelClick();
}
