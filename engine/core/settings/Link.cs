namespace VoZurovaRevevo.Core;

/// <summary>The links that the settings can name, spelt as their keys.</summary>
public enum Link
{
    storePage,
    iosStorePage,
    socialPage,
    socialAppPage,
    newsPage,
    newsAppPage,
    videoPage,
    privacyPage,
    termsPage,
    supportMail,
}
