namespace VoZurovaRevevo.Triple;

/// <summary>All that the board may ask for by name exists, even where no test asks for it.</summary>
/// <remarks>Any other missing name fails the test that asks for it. A name leaves these lists when a test plays what it belongs to; none is added.</remarks>
public sealed class BoardNamesRule : IContentRule
{
    const string Objects = """
        orbJewel_b laserJewel Prefab/Effect/Shadow
        leftright top bottom center leftTopOutCorner leftBootmOutCorner leftTopInCorner leftBottomInCorner
        game/level/prefab/JumpLineStartOrEnd game/level/prefab/JumpLineStraight game/level/prefab/JumpLineCorner
        game/level/prefab/DogLineStartOrEnd game/level/prefab/DogLineStraight game/level/prefab/DogLineCorner
        bubbleDestroyEffectPrefab sewageTankDestroyEffectPrefab MysteryBox_break dustPrefab BombForwardShake
        thunderbolt thunderboltup thunderboltdown collectItemEffect flyCoinEffect
        """;

    const string Moves = """
        Fruit_arrive JewelScale Jewel_xuli Jewel_xuliH CellHighlight4 Thunderbolt_B2 SnakeStart bird1 flyTarget_7 HardRockstart
        JewelUp_A JewelUpRight_A JewelRight_A JewelRightDown_A JewelDown_A JewelLeftDown_A JewelLeft_A JewelLeftUp_A
        LineMatch_Crash_zuo LineMatch_Crash_up LineMatch_Crash_down
        """;

    const string Noises = """
        ReadyGoSound jewelCombo0 RopeSwipSound
        sewageTankHitSound sewageTankDieSound MysteryBoxHitSound RandomJewHitSound
        ItemGloveSound ItemLightingLoopSound ItemLightingHitSound BlastTimeSound collectTarget buttonClickBuyItem
        """;

    const string Looks = "gloveIcon Materials/arrow Materials/arrowBg";

    /// <summary>There is one of each colour, and the games do not meet every kind in every colour.</summary>
    const string LooksOfJewels = """
        jewels_{0} change_{0} boom_{0} line_{0} line_{0}2 rocket_{0} dualrocket_{0} dye_{0} dyestar_{0} darts_{0} flytnt_{0} pow_{0} collectJewelIcon_{0}
        MissileEffectMat{0} DualMissileEffectMat{0} FlyTNTEffectMat{0} DyeEffect{0} DyeEffectMat{0} DyeShootingTexture{0} DyeHitSprite{0}
        """;

    public IEnumerable<Fault> Check(ContentSources sources)
    {
        var world = World.Current;
        var colours = Enumerable.Range(0, (int)jewelColor.COUNT).Select(color => (jewelColor)color);
        return Missing("template", Objects, world.Templates.Has)
            .Concat(Missing("clip", Moves, world.Clips.Has))
            .Concat(Missing("sound", Noises, world.Sounds.Has))
            .Concat(Missing("picture", Looks, PictureNames.Has))
            .Concat(colours.SelectMany(color => Missing("picture", string.Format(LooksOfJewels, color), PictureNames.Has)));
    }

    static IEnumerable<Fault> Missing(string kind, string names, Func<string, bool> exists) => names
        .Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)
        .Where(name => !exists(name))
        .Select(name => new Fault(nameof(BoardNamesRule), 0, $"the board asks for a {kind} '{name}' that does not exist"));
}
