namespace Zintaro.UI;

/// <summary>The colours of all windows. <see cref="Letterings"/> makes the looks of texts from them.</summary>
public static class Palette
{
    /// <summary>Texts on paper.</summary>
    public static readonly Color Ink = Color.Hex("#4A2A86");

    /// <summary>Texts on paper that matter less, and those that warn or say that something is missing.</summary>
    public static readonly Color FaintInk = Color.Hex("#6A4CA2"), WarningInk = Color.Hex("#D0123C");

    public static readonly Color Paper = Color.Hex("#FFFBEF");

    /// <summary>Tints a band that lies on another.</summary>
    public static readonly Color Tray = Color.Hex("#FBF0E0");

    public static readonly Color Gold = Color.Hex("#FFCB4A"), DeepGold = Color.Hex("#FFA81E");

    /// <summary>The foot, the top and the rim of a golden number. The rim is thin, so that it does not close an 8 or a 9.</summary>
    public static readonly Color WarmGold = Color.Hex("#FFB01A"), BrightGold = Color.Hex("#FFFBD0"), DarkGoldRim = Color.Hex("#4B1C06");

    /// <summary>The darkest tone of each hue, for the rim of a text on a surface of that hue. No rim is black.</summary>
    public static readonly Color
        VioletRim = Color.Hex("#251467"),
        GreenRim = Color.Hex("#0C5030"),
        BlueRim = Color.Hex("#0A2070"),
        RedRim = Color.Hex("#680222"),
        PinkRim = Color.Hex("#7A0660"),
        GoldRim = Color.Hex("#7A3A06"),
        GreyRim = Color.Hex("#55587E"),
        RibbonRim = Color.Hex("#5E0430");

    /// <summary>The lightest tone of each hue, into which white letters turn towards their baseline.</summary>
    public static readonly Color
        PaleViolet = Color.Hex("#D9D0FF"),
        PaleGreen = Color.Hex("#F4FFD8"),
        PaleBlue = Color.Hex("#DDF2FF"),
        PaleRed = Color.Hex("#FFE4DC"),
        PaleGold = Color.Hex("#FFE9A8");

    /// <summary>Fills the map above the clouds that hide a locked chapter.</summary>
    public static readonly Color Clouds = Color.Hex("#D6E4FC");

    /// <summary>The dark around a chest that opens.</summary>
    public static readonly Color Hall = Color.Hex("#1A0F58");

    /// <summary>Lies over the screen behind a window.</summary>
    public static readonly Color Dim = Color.Hex("#170C52").WithAlpha(0.6f);

    /// <summary>Lies over all that a lesson does not speak of.</summary>
    public static readonly Color Shade = Color.Hex("#1E0E66").WithAlpha(0.76f);

    /// <summary>Lies over the screen behind a loss.</summary>
    public static readonly Color Gloom = Color.Hex("#1C1C58").WithAlpha(0.8f);

    /// <summary>Hides the screen behind a win or a reward.</summary>
    public static readonly Color Cover = Color.Hex("#26107A").WithAlpha(0.95f);
}
