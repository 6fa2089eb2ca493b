/// <content>Sizes for languages whose texts need one of their own; 0 means that a language has none.</content>
public sealed partial class LocalizationText
{
    /// <summary>The size for all languages without one of their own.</summary>
    public float FontSizeReal { get; set; }

    public float FontSizeCN { get; set; }
    public float FontSizeTCN { get; set; }
    public float FontSizeEN { get; set; }
    public float FontSizeRussia { get; set; }
    public float FontSizeGermany { get; set; }
    public float FontSizeFrance { get; set; }
    public float FontSizeItaly { get; set; }
    public float FontSizeSpain { get; set; }
    public float FontSizePortugal { get; set; }
    public float FontSizePolish { get; set; }
    public float FontSizeJapanese { get; set; }
    public float FontSizeKorean { get; set; }
    public float FontSizeIndonesian { get; set; }
    public float FontSizeTurkish { get; set; }

    /// <summary>Takes the size that the player's language has here.</summary>
    public void UpdateFontSize()
    {
        var own = TripleEngineData.GetLanguage() switch
        {
            "zh-Hans" => FontSizeCN,
            "Tzh-Hans" => FontSizeTCN,
            "en" => FontSizeEN,
            "Russia" => FontSizeRussia,
            "Germany" => FontSizeGermany,
            "France" => FontSizeFrance,
            "Italy" => FontSizeItaly,
            "Spain" => FontSizeSpain,
            "Portugal" => FontSizePortugal,
            "Polish" => FontSizePolish,
            "Japanese" => FontSizeJapanese,
            "Korean" => FontSizeKorean,
            "Indonesian" => FontSizeIndonesian,
            "Turkish" => FontSizeTurkish,
            _ => 0,
        };
        if (own > 0)
            Size = own;
        else if (FontSizeReal > 0)
            Size = FontSizeReal;
    }
}
