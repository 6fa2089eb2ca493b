namespace VoZurovaRevevo;

/// <summary>Turns colours, kinds, targets and goods into one another.</summary>
/// <remarks>Names are compared exactly. An unknown name counts as blue, an unknown colour as red.</remarks>
public static class GameEnumFunc
{
    public static jewelColor colorStrToEnum(string? color) =>
        ColorByName(color) is var found && found != jewelColor.NONE ? found : jewelColor.blue;

    public static string colorEnumToStr(jewelColor color) => color switch
    {
        jewelColor.green => "green",
        jewelColor.blue => "blue",
        jewelColor.pink => "pink",
        jewelColor.yellow => "yellow",
        jewelColor.orange => "orange",
        _ => "red",
    };

    public static bool IsJewelColor(string? text) => ColorByName(text) != jewelColor.NONE;

    public static bool IsJewel(itemType type) => type is >= itemType.RED_JEWEL and <= itemType.RANDOM_COLOR;

    /// <summary>Whether jewels of this kind take their picture from the jewel sprites.</summary>
    public static bool IsJewelWhichPicInAtlas(powerUpType powerUp) => powerUp is powerUpType.NONE or powerUpType.LINE
        or powerUpType.BOMB or powerUpType.DYE or powerUpType.MISSILE or powerUpType.POW or powerUpType.DARTS or powerUpType.FLYTNT;

    public static bool IsJewelCase(itemType type, powerUpType powerUp) => IsJewel(type) && powerUp == powerUpType.CASE;

    /// <summary>Whether the footprint comes from the cell's own settings and not from the catalogue.</summary>
    public static bool IsChangeAbleSize(itemType type) => type == itemType.GHOSTWALL;

    /// <summary>The target of that name; a number is no name.</summary>
    public static TargetType strToTargetType(string? name) =>
        Enum.TryParse<TargetType>(name, out var type) && Enum.GetName(type) == name ? type : TargetType.None;

    public static string GetStrByItemType(itemType type) =>
        GetJewelColorByItemType(type) is var color && color != jewelColor.NONE ? colorEnumToStr(color) : "";

    public static jewelColor GetJewelColorByItemType(itemType type) =>
        type is >= itemType.RED_JEWEL and <= itemType.ORANGE_JEWEL ? (jewelColor)(type - itemType.RED_JEWEL) : jewelColor.NONE;

    public static itemType GetItemTypeByColor(string? color) => itemType.RED_JEWEL + (int)colorStrToEnum(color);

    public static jewelColor GetJewelColorByTargetType(TargetType target) => target switch
    {
        TargetType.red => jewelColor.red,
        TargetType.yellow => jewelColor.yellow,
        TargetType.blue => jewelColor.blue,
        TargetType.green => jewelColor.green,
        TargetType.pink => jewelColor.pink,
        TargetType.orange => jewelColor.orange,
        _ => jewelColor.NONE,
    };

    /// <summary>What destroying a jewel of this kind is worth.</summary>
    public static int GetScoreByPowerUpType(powerUpType powerUp) => powerUp switch
    {
        powerUpType.NONE or powerUpType.POW => 10,
        powerUpType.LINE or powerUpType.MISSILE => 40,
        powerUpType.BOMB or powerUpType.WIND_MILL => 50,
        powerUpType.DYE => 60,
        _ => 0,
    };

    public static ConsumeType GetConsume(propsType props) => props switch
    {
        >= propsType.linePre and <= propsType.reset => ConsumeType.buyLinePre + (int)props,
        _ => ConsumeType.none,
    };

    public static propsType GetCurFrame(int season) => propsType.seasonHeadFrame1 + SeasonIndex(season);

    public static propsType GetCurHeadIcon(int season) => propsType.seasonHead1 + SeasonIndex(season);

    public static bool IsFestival(switchType type) => type is >= switchType.Thanksgiving and <= switchType.Festival9;

    static int SeasonIndex(int season) => season is >= 1 and <= 4 ? season - 1 : 0;

    static jewelColor ColorByName(string? name) => name switch
    {
        "red" => jewelColor.red,
        "green" => jewelColor.green,
        "blue" => jewelColor.blue,
        "pink" => jewelColor.pink,
        "yellow" => jewelColor.yellow,
        "orange" => jewelColor.orange,
        _ => jewelColor.NONE,
    };
}
