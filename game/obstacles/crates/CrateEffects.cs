using System.Collections.Frozen;

namespace VoZurovaRevevo.Triple;

/// <summary>The pooled effects of the crates' hits and breaks.</summary>
static class CrateEffects
{
    static readonly Rubble
        Wood = new("bit_plank", "#F6B765", "#C97A36"),
        Stone = new("bit_rock", "#FAEBC8", "#C49A68"),
        Crystal = new("shard", "#D5B5FF", "#8E55F0"),
        Bone = new("bit_plank", "#FFF6E0", "#7A5A8C"),
        Steel = new("bit_link", "#FFFFFF", "#B4B9EA"),
        Gold = new("bit_plank", "#FFE58A", "#F0A428"),
        Slime = new("drop", "#D48CFF", "#9A3CE6"),
        Leaf = new("bit_leaf", "#A6E05A", "#4FAE4E") { Style = Rubble.Airy },
        Cloud = new("smoke", "#FFFFFF", "#D6DEFF") { Style = Rubble.Airy with { Size = (0.45f, 0.7f) } },
        Paper = new("shard", "#FFD95A", "#8E7BFF") { Style = Rubble.Airy },
        Pearl = new("shard", "#FFF4FA", "#FFB4DC");

    static readonly FrozenDictionary<string, EffectLook> Looks = new Dictionary<string, EffectLook>
    {
        ["woodHit"] = Wood.Hit(),
        ["woodBreak"] = Wood.Break(),
        ["stoneHit"] = Stone.Hit(),
        ["stoneBreak"] = Stone.Break(),
        ["boulderHit"] = Stone.Hit(side: 2),
        ["boulderBreak"] = Stone.Break(side: 2),
        ["crystalHit"] = Crystal.Hit(),
        ["crystalBreak"] = Crystal.Break(),
        ["bigCrystalBreak"] = Crystal.Break(side: 2),
        ["boneHit"] = Bone.Hit(),
        ["boneBreak"] = Bone.Break(),
        ["steelBreak"] = Steel.Break(),
        ["goldHit"] = Gold.Hit(),
        ["goldBreak"] = Gold.Break(),
        ["slimeHit"] = Slime.Hit(),
        ["slimeBreak"] = Slime.Break(),
        ["leafBreak"] = Leaf.Break(),
        ["cloudBreak"] = Cloud.Break(),
        ["paperBreak"] = Paper.Break(),
        ["pearlBreak"] = Pearl.Break(),
    }.ToFrozenDictionary();

    [Template("woodHit"), Template("woodBreak"), Template("stoneHit"), Template("stoneBreak"), Template("boulderHit"), Template("boulderBreak")]
    [Template("crystalHit"), Template("crystalBreak"), Template("bigCrystalBreak"), Template("boneHit"), Template("boneBreak"), Template("steelBreak")]
    [Template("goldHit"), Template("goldBreak"), Template("slimeHit"), Template("slimeBreak"), Template("leafBreak"), Template("cloudBreak")]
    [Template("paperBreak"), Template("pearlBreak")]
    static void Furnish(SceneObject made, string key) => Looks[key].Furnish(made);
}
