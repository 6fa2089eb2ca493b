using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>Knows which elements give what a level asks for.</summary>
static class TargetSources
{
    /// <summary>The kinds whose elements count one each and never come anew, unless a spawner drops them.</summary>
    static readonly (TargetType Target, itemType[] Kinds)[] OneEach =
    [
        (TargetType.Crate, [itemType.CASE]), (TargetType.SoftRock, [itemType.WALL, itemType.BIG_WALL]), (TargetType.Skull, [itemType.SKULL]),
        (TargetType.Leaves, [itemType.CLOUND]), (TargetType.Penguin, [itemType.PENGUIN]), (TargetType.BirdCage, [itemType.BIRDCAGE]),
        (TargetType.GiftBox, [itemType.GIFT_BOX]), (TargetType.Jumper, [itemType.JUMPER]), (TargetType.Boss, [itemType.BOSS]),
        (TargetType.Tortoise, [itemType.TORTOISE]), (TargetType.Flower, [itemType.FLOWER]), (TargetType.FishTank, [itemType.FISH_TANK]),
        (TargetType.GluttonousSnake, [itemType.GLUTTONOUS_SNAK]), (TargetType.Ice, [itemType.ICE]), (TargetType.Puzzle, [itemType.PUZZLE]),
        (TargetType.DropBlock, [itemType.DROPBLOCK]), (TargetType.RockMine, [itemType.ROCKMINE]),
    ];

    /// <summary>The kinds that give as many as the level needs.</summary>
    static readonly (TargetType Target, itemType[] Kinds)[] Many =
    [
        (TargetType.HardRock, [itemType.MINE, itemType.BIG_MINE]), (TargetType.Fire, [itemType.FIRE]), (TargetType.LeavesSpread, [itemType.SPREAD]),
        (TargetType.Eye, [itemType.SLIME]), (TargetType.Snake, [itemType.SNAKE]), (TargetType.lilipad, [itemType.LILIPAD, itemType.SHARK]),
        (TargetType.Dragon, [itemType.DRAGON, itemType.NEST]), (TargetType.DogEnd, [itemType.DOG]), (TargetType.Gem, [itemType.GEMBOX]),
        (TargetType.MoleDiamond, [itemType.MOLE]), (TargetType.sewage, [itemType.SEWAGE, itemType.SEWAGETANK]), (TargetType.fish, [itemType.FISH_TANK]),
        (TargetType.DogFood, [itemType.DOGFOOD]), (TargetType.CatBackpack, [itemType.CATBAG]),
    ];

    /// <summary>Whether what lies on the board and what falls is enough for a target.</summary>
    public static bool CanBeMet(N_LevelConfig level, N_TargetConfig target)
    {
        var type = (TargetType)(target.targetId - GameDefine.TARGET_ID_OFFSET);
        if (target.targetValue < 1)
            return false;
        if (GameEnumFunc.GetJewelColorByTargetType(type) is var color && color != jewelColor.NONE)
            return level.baseConfig.jewelCanBeDrop[color];
        if (type is TargetType.ColorCrate or TargetType.Bubble)
            return Elements(level).Concat(Spawned(level)).Any(item => item.lev == (int)(type == TargetType.Bubble ? powerUpType.CHANGE_COLOR : powerUpType.CASE)
                && GameEnumFunc.IsJewel(item.itemType)) || (type == TargetType.Bubble && Elements(level).Any(item => item.itemType == itemType.PUFFER));

        foreach (var (known, kinds) in OneEach)
            if (known == type)
                return Spawned(level).Any(Is(kinds)) || Elements(level).Count(Is(kinds)) >= target.targetValue;
        foreach (var (known, kinds) in Many)
            if (known == type)
                return Elements(level).Concat(Spawned(level)).Any(Is(kinds));
        return false;

        static Func<N_ItemConfig, bool> Is(itemType[] kinds) => item => !item.isPlaceHolder && kinds.Contains(item.itemType);
    }

    static IEnumerable<N_ItemConfig> Elements(N_LevelConfig level) =>
        level.itemConfigDict.SelectMany(layer => layer.Cast<N_ItemConfig?>()).OfType<N_ItemConfig>();

    static IEnumerable<N_ItemConfig> Spawned(N_LevelConfig level) => level.spawnConfigDict.Values
        .SelectMany(spawner => spawner.itemIdList.Concat(spawner.eleList.Select(element => element.itemID)))
        .Select(N_ItemConfigs.Instance.GetItemConfig).OfType<N_ItemConfig>();
}
