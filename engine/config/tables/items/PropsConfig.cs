namespace VoZurovaRevevo.Triple;

/// <summary>The icons and the description of an item.</summary>
public readonly struct PropsConfig
{
    public GameEnum.propsType type { get; init; }
    public string? icon1 { get; init; }
    public string? icon2 { get; init; }
    public string? icon3 { get; init; }
    public string? outputStr { get; init; }

    /// <summary>The icon that windows, shops and rewards show.</summary>
    public string? GetNormalIcon()
    {
        var hasVariant = type is GameEnum.propsType.linePre or GameEnum.propsType.doubleMissilePre;
        return hasVariant && FireBaseABVersion.GetABValue(FireBaseABVersion.PRELUDE_PROP) == 1 ? icon2 : icon1;
    }

    public string? GetMulIcon() => icon2;

    public string? GetHeadIconBg() => icon3;

    public string? GetHeadIcon() => icon2;

    public string? GetHeadFrameNormalTemplatePath() => icon2;

    public string? GetHeadFrameMapTemplatePath() => icon3;
}
