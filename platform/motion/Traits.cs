namespace Zintaro.Platform;

/// <summary>The traits that tweens and clips can change.</summary>
static class Traits
{
    public static readonly Trait<SceneObject> Place = new(o => new Vector4(o.Position, 0), (o, v) => o.Position = new Vector3(v.X, v.Y, v.Z));

    /// <summary>The place without its depth, which stays the owner's.</summary>
    public static readonly Trait<SceneObject> FlatPlace = new(o => new Vector4(o.Position, 0), (o, v) => o.Position = new Vector3(v.X, v.Y, o.Position.Z));

    public static readonly Trait<SceneObject> LocalPlace = new(o => new Vector4(o.LocalPosition, 0), (o, v) => o.LocalPosition = new Vector3(v.X, v.Y, v.Z));

    public static readonly Trait<SceneObject> FlatLocalPlace = new(o => new Vector4(o.LocalPosition, 0), (o, v) => o.LocalPosition = new Vector3(v.X, v.Y, o.LocalPosition.Z));

    public static readonly Trait<SceneObject> Offset = new(o => new Vector4(o.Offset, 0, 0), (o, v) => o.Offset = new Vector2(v.X, v.Y));

    public static readonly Trait<SceneObject> Scale = new(o => new Vector4(o.LocalScale, 0, 0), (o, v) => o.LocalScale = new Vector2(v.X, v.Y));

    public static readonly Trait<SceneObject> Turn = new(o => new Vector4(o.LocalRotation, 0, 0, 0), (o, v) => o.LocalRotation = v.X);

    public static readonly Trait<View> Color = new(v => new Vector4(v.Color.R, v.Color.G, v.Color.B, v.Color.A), (v, c) => v.Color = new Color(c.X, c.Y, c.Z, c.W));

    public static readonly Trait<View> Alpha = new(v => new Vector4(v.Alpha, 0, 0, 0), (v, a) => v.Alpha = a.X);
}
