using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>Whatever the board asks for by name is there. In play a missing name is no error, only something that nobody sees or hears.</summary>
public sealed class BoardNamesRule : IContentRule
{
    const string Objects = """
        redJewel greenJewel blueJewel pinkJewel yellowJewel orangeJewel orbJewel orbJewel_b laserJewel
        game/level/element/jewel game/level/element/fruit game/level/element/lilyPad game/level/element/iceShell1 game/level/element/iceShell2
        game/level/element/spawner game/level/element/teleporterIn game/level/element/teleporterOut teleporterFakeJewel dropMask

        cellBackground1 cellBackground2 cellBackground3 cellBackground5 game/level/effect/BananaArrow Prefab/Effect/Shadow
        UI/TileLayer/edge UI/TileLayer/cornerin UI/TileLayer/cornerout
        leftright top bottom center leftTopOutCorner leftBootmOutCorner leftTopInCorner leftBottomInCorner
        game/level/prefab/JumpLineStartOrEnd game/level/prefab/JumpLineStraight game/level/prefab/JumpLineCorner
        game/level/prefab/DogLineStartOrEnd game/level/prefab/DogLineStraight game/level/prefab/DogLineCorner

        ShatterEffectRed ShatterEffectGreen ShatterEffectBlue ShatterEffectPink ShatterEffectYellow ShatterEffectOrange ShatterEffectOrb
        bubbleDestroyEffectPrefab sewageTankDestroyEffectPrefab MysteryBox_break lilipadDestroyEffectPrefab dustPrefab
        game/level/effect/IceShell1Break game/level/effect/IceShell2Break

        synthesisMainJewelStart synthesisMainJewelEnd jewelSilverPrefab bombFirePrefab resetJewelEffect SwipEffect JewelTips CellHighlight
        SilverEffectPrefabs lineBreakEffect BombExplosion BombExplosion_Combine BombExplosion_baozha BombExplosion_Combine_baozha BombForwardShake
        orbEffect orbShooting orbShooting_TargetGlow dyeShootingPrefab dyeEffectPrefab dyeHitEffect dyeDisapperEffect
        powerupJewelCompose orbOrbShakePrefab dYEDYEShakePrefab rocketWithPowerupsEffectPrefab
        missileEffectPrefab rocketAnim rocketSpeedUPHit endShootingEffect flyTNTEffectPrefab FlyTNTExplosion
        dartsFlyEffectPrefab dartsSelectedPrefab dartsHitEffectPrefab butterflyHit thunderbolt thunderboltup thunderboltdown
        flyTargetEffect birdFlyTargetEffect puzzleFlyTargetEffect collectItemEffect flyCoinEffect UI/Play/Other/Timeover
        """;

    const string Moves = """
        JewelNormal_A WindwillNormal_A WindwillWindUp WindwillSpin Appear Vanish BeHit JewelBreak Down Down_far Fruit_drop Fruit_arrive Dropper
        JewelScale JewelShake_A JewelOrbShake_A JewelTipsNew_A WindwillTips_A JewelTipsAll DyeShooting Jewel_xuli Jewel_xuliH
        EffectAction_jewel_A EffectAction_hszq_A EffectAction_hszq2_A
        EffectAction_LINE_appear EffectAction_BOMB_appear EffectAction_WINDMILL_appear EffectAction_MISSILE_appear
        JewelUp_A JewelUpRight_A JewelRight_A JewelRightDown_A JewelDown_A JewelLeftDown_A JewelLeft_A JewelLeftUp_A

        ShatterEffect_common ShatterEffect_Special CellHighlight CellHighlight3 CellHighlight4 Thunderbolt_B2
        JewelForwardShake_circling1 JewelForwardShake_circling2 JewelForwardShake_circling3 JewelForwardShake_circling4
        JewelForwardOrbShake_A JewelForwardOrbShake2_A JewelForwardDYEShake_A JewelForwardDYEShake2_A
        LineMatch_zuo LineMatch_you LineMatch_Crash_zuo LineMatch_Crash_you LineMatch_Crash_up LineMatch_Crash_down
        SnakeStart bird1 flyTarget_7 HardRockstart
        """;

    const string Noises = """
        ReadyGoSound JewelSwapSound IncorrectMoveSound jewelLandSound
        jewelCombo0 jewelCombo1 jewelCombo2 jewelCombo3 jewelCombo4 jewelCombo5 jewelCombo6 jewelCombo7
        createSilverSound createBombSound createMissileSound createOrbSound dyeCreationSound SpecComposeSound
        SilverExplodeSound GoldExplodeSound goldlFuseExplosionSound goldExplosionSound MissileLaunchSound MissileHitSound DartsFlySound DartsHitSound
        OrbExplosionStartSound OrbExplosionBeamSound OrbExplosionEndSound OrbOrbExplosionSound DyeExplosionSound1
        LeafDestroySound RopeSwipSound LilipadDestroySound sewageTankHitSound sewageTankDieSound MysteryBoxHitSound RandomJewHitSound
        ItemResetSound ItemGloveSound ItemLightingLoopSound ItemLightingHitSound BlastTimeSound collectTarget
        buttonClick buttonClickBuyItem menuOpenClick menuCloseClick
        """;

    const string Looks = "gloveIcon special_windmill Materials/arrow Materials/arrowBg";

    /// <summary>There is one of each colour.</summary>
    const string LooksOfJewels = """
        jewels_{0} change_{0} boom_{0} line_{0} line_{0}2 rocket_{0} dualrocket_{0} dye_{0} dyestar_{0} darts_{0} flytnt_{0} pow_{0} collectJewelIcon_{0}
        MissileEffectMat{0} DualMissileEffectMat{0} FlyTNTEffectMat{0} DyeEffect{0} DyeEffectMat{0} DyeShootingTexture{0} DyeHitSprite{0}
        """;

    public IEnumerable<Fault> Check(ContentSources sources)
    {
        var world = World.Current;
        var colours = Enumerable.Range(0, (int)jewelColor.COUNT).Select(color => (jewelColor)color);
        return Missing("template", Objects, world.Templates.Find)
            .Concat(Missing("clip", Moves, world.Clips.Find))
            .Concat(Missing("sound", Noises, world.Sounds.Clip))
            .Concat(Missing("picture", Looks, PictureNames.Find))
            .Concat(colours.SelectMany(color => Missing("picture", string.Format(LooksOfJewels, color), PictureNames.Find)));
    }

    static IEnumerable<Fault> Missing(string kind, string names, Func<string, object?> find) => names
        .Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)
        .Where(name => find(name) is null)
        .Select(name => new Fault(nameof(BoardNamesRule), 0, $"the board asks for a {kind} '{name}' that does not exist"));
}
