namespace VoZurovaRevevo.Core;

/// <summary>What the player's system tells about itself.</summary>
public static class ApplicationWrap
{
    /// <summary>Begins the ids of the game's products in every store.</summary>
    public const string StoreId = "zintaro";

    /// <summary>The English name of the system's language, such as "English" or "ChineseSimplified".</summary>
    public static string GetLanguage() => World.Current.Device.Language;
}
