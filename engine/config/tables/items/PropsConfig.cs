namespace VoZurovaRevevo.Triple;

/// <summary>The icons and the description of an item.</summary>
public readonly struct PropsConfig
{
    public GameEnum.propsType type { get; init; }
    public string? icon1 { get; init; }
    public string? icon2 { get; init; }
    public string? icon3 { get; init; }
    public string? outputStr { get; init; }

    static bool IsVariantB => FireBaseABVersion.HasStartItemsB;

    /// <summary>The key of a booster's name.</summary>
    public static string NameKey(GameEnum.propsType booster) => TextKey("IDS_COMMON_SHOPPROP_WIN_1_", booster);

    /// <summary>The key of the text that tells what a booster does.</summary>
    public static string DescriptionKey(GameEnum.propsType booster) => TextKey("IDS_COMMON_SHOPPROP_WIN_2_", booster);

    /// <summary>The icon that windows, shops and rewards show.</summary>
    public string? GetNormalIcon() => HasVariants(type) && IsVariantB ? icon2 : icon1;

    public string? GetMulIcon() => icon2;

    public string? GetHeadIconBg() => icon3;

    public string? GetHeadIcon() => icon2;

    public string? GetHeadFrameNormalTemplatePath() => icon2;

    public string? GetHeadFrameMapTemplatePath() => icon3;

    static bool HasVariants(GameEnum.propsType item) => item is GameEnum.propsType.linePre or GameEnum.propsType.doubleMissilePre;

    static string TextKey(string start, GameEnum.propsType item) => $"{start}{(int)item}{(HasVariants(item) && !IsVariantB ? "_A" : "")}";
}
