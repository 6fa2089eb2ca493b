namespace Zintaro.Platform;

/// <summary>The changes that objects and views can make over a time. They begin at once and end with what they change.</summary>
public static class Tweening
{
    /// <summary>Moves to a place in the world.</summary>
    public static Tween MoveTo(this SceneObject thing, Vector3 place, float seconds) => thing.Change(Traits.Place, new Vector4(place, 0), seconds);

    /// <summary>Moves to a place in the world and keeps its depth.</summary>
    public static Tween MoveTo(this SceneObject thing, Vector2 place, float seconds) => thing.Change(Traits.FlatPlace, new Vector4(place, 0, 0), seconds);

    /// <summary>Moves to a place below its parent and keeps its depth.</summary>
    public static Tween MoveLocalTo(this SceneObject thing, Vector2 place, float seconds) => thing.Change(Traits.FlatLocalPlace, new Vector4(place, 0, 0), seconds);

    public static Tween ScaleTo(this SceneObject thing, Vector2 scale, float seconds) => thing.Change(Traits.Scale, new Vector4(scale, 0, 0), seconds);

    public static Tween ScaleTo(this SceneObject thing, float scale, float seconds) => thing.ScaleTo(new Vector2(scale), seconds);

    /// <summary>Fades all that can be seen of the object and below it.</summary>
    public static Tween FadeTo(this SceneObject thing, float alpha, float seconds) =>
        new AllViewsTween(thing.World.Motion, thing, Traits.Alpha, new Vector4(alpha, 0, 0, 0), seconds);

    public static Tween FadeTo(this View view, float alpha, float seconds) => view.Change(Traits.Alpha, new Vector4(alpha, 0, 0, 0), seconds);

    /// <summary>Leads a number from one value to another, as long as the object exists.</summary>
    public static Tween Change(this SceneObject thing, float from, float to, float seconds, Action<float> set) =>
        thing.World.Motion.Change(from, to, seconds, set, thing);

    /// <summary>Shakes what is seen of the object and below it. Its place stays what it is, for whoever reads or sets it.</summary>
    public static Tween Shake(this SceneObject thing, in Shake shake) => new ShakeTween(thing.World.Motion, thing, shake);

    /// <summary>Begins a sequence that ends with the object.</summary>
    public static Sequence Sequence(this SceneObject thing) => thing.World.Motion.Sequence(thing);

    /// <summary>Stops all tweens of the object and its views where they are.</summary>
    public static void StopTweens(this SceneObject thing) => thing.World.Motion.Stop(thing);

    static Tween Change(this SceneObject thing, Trait<SceneObject> trait, Vector4 to, float seconds) =>
        new TraitTween<SceneObject>(thing.World.Motion, thing, thing, trait, to, seconds);

    static Tween Change(this View view, Trait<View> trait, Vector4 to, float seconds) =>
        new TraitTween<View>(view.World.Motion, view.Object, view, trait, to, seconds);
}
