namespace Zintaro.Platform;

/// <summary>Asks references that were kept whether the thing still exists: <c>target.Alive()?.Hit()</c>.</summary>
public static class Living
{
    public static T? Alive<T>(this T? component) where T : Component => component is { IsDestroyed: false } ? component : null;

    public static SceneObject? Alive(this SceneObject? thing) => thing is { IsDestroyed: false } ? thing : null;
}
