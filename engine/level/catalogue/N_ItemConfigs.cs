namespace VoZurovaRevevo.Triple;

/// <summary>The element catalogue: everything that a level can place, by its id.</summary>
public sealed class N_ItemConfigs : Singleton<N_ItemConfigs>
{
    LoadItemConfigsDelegate? _load;

    /// <summary>Reads the catalogue into its two maps.</summary>
    public delegate void LoadItemConfigsDelegate(Dictionary<int, N_ItemConfig> dict, Dictionary<int, List<N_ItemConfig>> upgradeDict);

    /// <summary>The scenes that use the catalogue.</summary>
    public enum BindScnen
    {
        splash = 0, playNew = 1, levelEditor = 2,
    }

    /// <summary>The reader of the catalogue, which start-up sets.</summary>
    public static LoadItemConfigsDelegate? loadItemConfigsHandler
    {
        get => Instance._load;
        set => Instance._load = value;
    }

    /// <summary>The scene that the catalogue was last given to.</summary>
    public BindScnen sceneType { get; private set; } = BindScnen.playNew;

    public Dictionary<int, N_ItemConfig> itemCofingDict { get; } = [];

    /// <summary>The jewels of a colour, by <see cref="N_ItemConfig.GetUpgradeDictKey()"/>.</summary>
    public Dictionary<int, List<N_ItemConfig>> _upgradeDict { get; } = [];

    public static bool IsJewel(itemType type) => type is >= itemType.RED_JEWEL and <= itemType.ORANGE_JEWEL;

    /// <summary>The picture of an element.</summary>
    public static Sprite? LoadSprite(N_ItemConfig itemConfig)
    {
        var powerUp = (powerUpType)itemConfig.lev;
        if (IsJewel(itemConfig.itemType) && GameEnumFunc.IsJewelWhichPicInAtlas(powerUp))
            return TripleAssetManager.Instance.GetJewelSprite(GameEnumFunc.GetJewelColorByItemType(itemConfig.itemType), powerUp);
        return EngineAssetManager.Instance.GetSprite(itemConfig.icon) ?? AssetLoader.LoadSprite(itemConfig.icon);
    }

    /// <summary>Gives the catalogue to a scene. The game's first scene has it read at once; board and editor see to it themselves.</summary>
    public void Bind(BindScnen scene)
    {
        sceneType = scene;
        if (scene == BindScnen.splash)
            Load();
    }

    /// <summary>Fills the catalogue, once.</summary>
    public void Load()
    {
        if (itemCofingDict.Count > 0)
            return;

        _upgradeDict.Clear();
        if (_load is null)
            DebugWrap.LogError("loadItemConfigsHandler is null!");
        else
            _load(itemCofingDict, _upgradeDict);
    }

    public N_ItemConfig? GetItemConfig(int id) => itemCofingDict.GetValueOrDefault(id);

    /// <summary>The jewel of a colour and special kind; an unknown colour counts as blue.</summary>
    public N_ItemConfig? GetJewel(string? color, int level, int exValue)
    {
        if (!_upgradeDict.TryGetValue(N_ItemConfig.GetUpgradeDictKey(level, exValue), out var jewels))
            return null;

        var type = GameEnumFunc.GetItemTypeByColor(color);
        foreach (var jewel in jewels)
            if (jewel.itemType == type)
                return jewel;
        return null;
    }
}
