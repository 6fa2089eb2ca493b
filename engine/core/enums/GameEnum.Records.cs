namespace VoZurovaRevevo;

public static partial class GameEnum
{
    /// <summary>The kind of an analytics record, written as the enumerator's name.</summary>
    public enum JSON_MESSAGE
    {
        Register = 0, Login = 1, Start = 2, End = 3, Pause = 4, Opinion = 5, Ad = 6, Level = 7,
    }

    /// <summary>What happened, within the kind of an analytics record.</summary>
    public enum JSON_MESSAGE_TYPE
    {
        Register = 0, Login = 1, Start = 2, Win = 3, Loser = 4, Quit = 5, Exit = 6, In = 7, Out = 8, Opinion = 9, Open = 10,
        Cancel = 11, Banner = 12, Insert = 13, Video = 14,
    }

    /// <summary>The steps of the new-player funnel.</summary>
    public enum GuideEvents
    {
        K0 = 0, K1 = 1, K2 = 2, K3 = 3, K4 = 4, K5 = 5, K6 = 6, K7 = 7, K8 = 8, K9 = 9, K10 = 10, K11 = 11, K12 = 12, K13 = 13,
        K14 = 14, K15 = 15, K16 = 16, K17 = 17, K18 = 18, K19 = 19, K20 = 20, K21 = 21, K22 = 22, K23 = 23, K24 = 24, K25 = 25,
        K26 = 26, K27 = 27, K28 = 28,
    }

    /// <summary>The platform that the build runs on.</summary>
    public enum GamePlatform
    {
        PLATFORM_ANDROID = 0, PLATFORM_IOS = 1, PLATFORM_WIN = 2,
    }
}
