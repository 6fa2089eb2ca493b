namespace VoZurovaRevevo.Triple;

/// <summary>Where obstacles are drawn in <see cref="Layers.Cage"/>, in which pieces have the order 10.</summary>
/// <remarks>Pictures of one order and one atlas page are drawn in one call, so the kinds share these few.</remarks>
public static class ObstacleOrder
{
    /// <summary>Lawn, sewage and ice, up to 4.</summary>
    public const int Ground = 0;

    /// <summary>In front of the pieces, which may slip past a corner; its parts count up from here.</summary>
    public const int Standing = 20;

    /// <summary>A cirrus or chain on an obstacle, and the lock on that.</summary>
    public const int Nested = 60;

    /// <summary>Clouds, leaves and chains.</summary>
    public const int Cover = 70;

    /// <summary>Ropes, and up to 3 for their parts.</summary>
    public const int Edge = 76;

    /// <summary>A ghost wall hides all of these; its parts count up from here.</summary>
    public const int Wall = 90;

    /// <summary>For templates: adds a child that shows a picture.</summary>
    public static SpriteView AddPicture(SceneObject parent, string name, string picture, int order = Standing) =>
        new SceneObject(name, parent).Showing(picture, Layers.Cage, order);

    /// <summary>For templates: has all parts of an object drawn as one picture.</summary>
    public static ViewGroup AddGroup(SceneObject made, int order) => made.Add<ViewGroup>(group =>
    {
        group.Layer = Layers.Cage;
        group.Order = order;
    });
}
