using System.Collections.Frozen;

namespace VoZurovaRevevo.Triple;

/// <summary>What the templates of the two snakes share, and the scales that fly off them.</summary>
static class SnakeLook
{
    /// <summary>An order that no other family has, so that all snakes are drawn in one call.</summary>
    const int Order = ObstacleOrder.Standing + 23;

    static readonly FrozenDictionary<string, EffectLook> Effects = new Dictionary<string, EffectLook>
    {
        ["tealScales"] = new Rubble("shard", "#FFF0C0", "#35A8A4").Break(),
        ["snakeSkinBreak"] = new Rubble("bit_leaf", "#9CEBD8", "#35A8A4") { Style = Rubble.Airy }.Break(side: 2),
        ["violetScalesHit"] = new Rubble("shard", "#FFD23A", "#B05CF6").Hit(),
        ["violetScalesBreak"] = new Rubble("shard", "#FFD23A", "#B05CF6").Break(),
    }.ToFrozenDictionary();

    public static ViewGroup AddGroup(SceneObject made) => ObstacleOrder.AddGroup(made, Order);

    /// <param name="front">Its order among the parts.</param>
    public static SpriteView AddPart(SceneObject parent, string name, string picture, int front) => ObstacleOrder.AddPicture(parent, name, picture, Order + front);

    [Template("tealScales"), Template("snakeSkinBreak")]
    [Template("violetScalesHit"), Template("violetScalesBreak")]
    static void Furnish(SceneObject made, string key) => Effects[key].Furnish(made);
}
