namespace Zintaro.UI;

/// <summary>How texts are painted, by the surface that they stand on.</summary>
public static class Letterings
{
    public static readonly Lettering OnPaper = Lettering.Plain(Palette.Ink);

    /// <summary>For violet surfaces.</summary>
    public static readonly Lettering OnDark = Lettering.Rimmed(Palette.VioletRim);

    /// <summary>With a wide rim, for small texts over something bright or restless.</summary>
    public static readonly Lettering OnPicture = OnDark with { RimWidth = 0.13f };

    /// <summary>For the amount of an award. Its letters stand further apart, or the wide rim would run them together.</summary>
    public static readonly Lettering Amount = OnPicture with { Spacing = 0.05f, Stroke = 0.03f };

    public static readonly Lettering OnGreen = On(Palette.GreenRim, Palette.PaleGreen);
    public static readonly Lettering OnBlue = On(Palette.BlueRim, Palette.PaleBlue);
    public static readonly Lettering OnRed = On(Palette.RedRim, Palette.PaleRed);
    public static readonly Lettering OnGold = On(Palette.GoldRim, Palette.Paper);
    public static readonly Lettering OnGrey = On(Palette.GreyRim, Palette.PaleViolet);
    public static readonly Lettering OnRibbon = On(Palette.RibbonRim, Palette.PaleGold);

    /// <summary>For the number that a window is about: a score, a heap of coins.</summary>
    public static readonly Lettering Golden = On(Palette.DarkGoldRim, Palette.WarmGold) with { Top = Palette.BrightGold, RimWidth = 0.06f };

    static Lettering On(Color rim, Color foot) => Lettering.Rimmed(rim) with { Bottom = foot };
}
