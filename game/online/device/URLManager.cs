/// <summary>The addresses that the game can open. One that the settings don't name is null, and its button is hidden.</summary>
public static class URLManager
{
    public const string EmailSubject = "Subject", EmailBody = "Body";

    public static string? FacebookPageNativeURL => Settings[Link.socialAppPage];

    public static string? FacebookPageURL => Settings[Link.socialPage];

    public static string? GooglePlusURL => Settings[Link.storePage];

    public static string? IosPlusURL => Settings[Link.iosStorePage];

    public static string? ShenHeTempURL => GooglePlusURL;

    public static string? TwitterNativeURL => Settings[Link.newsAppPage];

    public static string? TwitterURL => Settings[Link.newsPage];

    public static string? YouTubeURL => Settings[Link.videoPage];

    public static string? PrivacyURL => Settings[Link.privacyPage];

    public static string? ServiceURL => Settings[Link.termsPage];

    public static string? Email => Settings[Link.supportMail];

    /// <summary>Receives the level files that testers mail.</summary>
    public static string? EmailLevelTest => Email;

    static BuildSettings Settings => BuildSettings.Instance;

    /// <summary>Does nothing for a link that is not set.</summary>
    public static void Open(string? link)
    {
        if (link is not null && !World.Current.Device.Open(link))
            World.Current.Log.Info($"Nothing opens {link.Split('?')[0]}.");
    }

    /// <summary>Begins a mail to the support, if that has an address.</summary>
    public static void OpenMail(string body)
    {
        if (Email is { } address)
            Open($"mailto:{address}?subject={Uri.EscapeDataString(EmailSubject)}&body={Uri.EscapeDataString(body)}");
    }
}
