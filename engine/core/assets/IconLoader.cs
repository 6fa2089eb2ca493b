namespace VoZurovaRevevo.Core;

/// <summary>Loads the icons of jewels and of what is chosen before a level.</summary>
public static class IconLoader
{
    const string WIND_ICON_PATH = "game/level/icon/windwill_1";
    const string DOUBLE_MISSILE_ITEM_ICON_PATH = "game/luck/item_rocket";
    const string LOCK_ICON_PATH = "game/level/icon/object_lock";

    static readonly string[] LINE_PATHS =
    [
        "game/level/icon/red_h", "game/level/icon/green_h", "game/level/icon/blue_h",
        "game/level/icon/pink_h", "game/level/icon/yellow_h", "game/level/icon/orange_h",
    ];

    static readonly string[] BEGIN_ITEM_ICONS = ["game/luck/Luck_07", DOUBLE_MISSILE_ITEM_ICON_PATH, "game/luck/Luck_09"];

    public static string GetIconPath(jewelColor color, powerUpType powerUp) => powerUp switch
    {
        powerUpType.LINE => LINE_PATHS[(int)color],
        powerUpType.WIND_MILL => WIND_ICON_PATH,
        _ => GameDefine.EDITOR_DEFAULT_ICON,
    };

    public static Sprite? LoadJewelIcon(jewelColor color, powerUpType powerUp) =>
        powerUp != powerUpType.LINE && GameEnumFunc.IsJewelWhichPicInAtlas(powerUp)
            ? TripleAssetManager.Instance.GetJewelSprite(color, powerUp)
            : AssetLoader.LoadSprite(GetIconPath(color, powerUp));

    public static Sprite? LoadLockIcon() => AssetLoader.LoadSprite(LOCK_ICON_PATH);

    /// <summary>The icon of a booster before the level, 0 to 2; null for any other.</summary>
    public static Sprite? LoadItemIconBegin(int index) =>
        index >= 0 && index < BEGIN_ITEM_ICONS.Length ? AssetLoader.LoadSprite(BEGIN_ITEM_ICONS[index]) : null;
}
