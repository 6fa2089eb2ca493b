/// <summary>The addresses that the game can open. One that the settings don't name is null, and its button is hidden.</summary>
public static class URLManager
{
    public const string EmailSubject = "Subject";

    public static string? PrivacyURL => BuildSettings.Instance.PrivacyUrl;

    public static string? ServiceURL => BuildSettings.Instance.TermsUrl;

    public static string? GooglePlusURL => BuildSettings.Instance.DownloadUrl;

    public static string? Email => BuildSettings.Instance.SupportMail;
}
