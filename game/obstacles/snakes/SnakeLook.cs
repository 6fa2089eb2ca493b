using System.Collections.Frozen;

namespace VoZurovaRevevo.Triple;

/// <summary>What the templates of the two snakes share, and the scales that fly off them.</summary>
static class SnakeLook
{
    /// <summary>An order that no other family has, so that all snakes are drawn in one call.</summary>
    const int Order = ObstacleOrder.Standing + 23;

    static readonly FrozenDictionary<string, EffectLook> Effects = new Dictionary<string, EffectLook>
    {
        ["greenScales"] = new Rubble("shard", "#FFE24A", "#24C448").Break(),
        ["pinkScales"] = new Rubble("shard", "#FFE24A", "#FA48B0").Break(),
        ["blueScales"] = new Rubble("shard", "#FFE24A", "#1F86FA").Break(),
        ["snakeSkinBreak"] = new Rubble("bit_leaf", "#F0EEFA", "#A9A7CC") { Style = Rubble.Airy }.Break(side: 2),
        ["violetScalesHit"] = new Rubble("shard", "#FFD23A", "#B05CF6").Hit(),
        ["violetScalesBreak"] = new Rubble("shard", "#FFD23A", "#B05CF6").Break(),
    }.ToFrozenDictionary();

    /// <summary>Has all parts of an object drawn as one picture.</summary>
    public static ViewGroup AddGroup(SceneObject made) => made.Add<ViewGroup>(group => (group.Layer, group.Order) = (Layers.Cage, Order));

    /// <param name="front">Its order among the parts.</param>
    public static SpriteView AddPart(SceneObject parent, string name, string picture, int front) => ObstacleOrder.AddPicture(parent, name, picture, Order + front);

    [Template("greenScales"), Template("pinkScales"), Template("blueScales"), Template("snakeSkinBreak")]
    [Template("violetScalesHit"), Template("violetScalesBreak")]
    static void Furnish(SceneObject made, string key) => Effects[key].Furnish(made);
}
