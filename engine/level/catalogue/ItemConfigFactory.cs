namespace VoZurovaRevevo.Triple;

/// <summary>Makes the right class of record for each kind of element.</summary>
public static class ItemConfigFactory
{
    /// <summary>An empty record for a catalogue entry or a placed element.</summary>
    public static N_ItemConfig CreateItemConfig(int type) => (itemType)type switch
    {
        itemType.SOIL => new SoilItemConfig(),
        itemType.GLUTTONOUS_SNAK => new GluttonousSnakeItemConfig(),
        itemType.DROPBLOCK => new DropBlcokConfig(),
        itemType.ROCKMINE => new RockMineConfig(),
        itemType.CATBAG => new CatBackpackConfig(),
        _ => new N_ItemConfig(),
    };

    /// <summary>The settings of a placed element with their defaults; null for a kind that has none.</summary>
    public static ItemConfBase? CreateItemConf(int type) => (itemType)type switch
    {
        itemType.PUZZLE => new PuzzleItemConf(),
        itemType.CHAIN => new ChainItemConf(),
        itemType.TELEPORTER => new Teleporterconf(),
        itemType.GHOSTWALL => new GhostWallItemConf(),
        itemType.MOLE => new EleMoleDynamicInfo(),
        itemType.ROCKETGUN => new RocketGunItemConf(),
        itemType.SOIL => new EleSoilDynamicInfo(),
        itemType.BIG_WINDMILL => new BatteryItemConf(),
        itemType.FISH_TANK => new FishTankItemConf(),
        itemType.GLUTTONOUS_SNAK => new GluttonousSnakeItemConf(),
        itemType.SHARK => new SharkItemConf(),
        itemType.CATBAG => new EleCatbagDynamicInfo(),
        _ => null,
    };
}
