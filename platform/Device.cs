using System.Globalization;
using System.Net.NetworkInformation;

namespace Zintaro.Platform;

/// <summary>What the game asks the player's machine for. A test replaces the answers.</summary>
public sealed class Device
{
    /// <summary>The English name of the system's language, such as "English" or "ChineseSimplified".</summary>
    public string Language { get; set; } = NameOf(CultureInfo.CurrentUICulture);

    /// <summary>What the system writes between dollars and cents. The marks of other scripts count as a point.</summary>
    public char DecimalMark { get; set; } = CultureInfo.CurrentUICulture.NumberFormat.NumberDecimalSeparator == "," ? ',' : '.';

    public string Name { get; set; } = Environment.MachineName;

    /// <summary>Whether there is a network at all; a server may still be out of reach.</summary>
    public bool IsOnline => OnlineSource();

    public Func<bool> OnlineSource { get; set; } = NetworkInterface.GetIsNetworkAvailable;

    public HostWindow Window { get; } = new();

    /// <summary>What the player copies and pastes.</summary>
    public Clipboard Clipboard { get; set; } = new();

    /// <summary>Shows a link to the player. Without a window there is nobody to show it to.</summary>
    public Func<Uri, bool> LinkOpener { get; set; } = static _ => false;

    /// <summary>Opens a web page or begins a mail. Other links could start any program, so they are refused.</summary>
    public bool Open(string link) =>
        Uri.TryCreate(link, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeMailto) && LinkOpener(uri);

    /// <summary>Gives unused memory back. Does nothing without a window: a forced collection would stop all worlds of the process.</summary>
    public Action FreeMemory { get; set; } = static () => { };

    /// <summary>Keeps the screen from going dark for the rest of the run.</summary>
    public Action KeepScreenAwake { get; set; } = static () => { };

    public static string NameOf(CultureInfo culture)
    {
        if (culture.TwoLetterISOLanguageName == "zh")
            return IsTraditional(culture) ? "ChineseTraditional" : "ChineseSimplified";
        while (!culture.IsNeutralCulture && culture.Parent != CultureInfo.InvariantCulture)
            culture = culture.Parent;
        return culture.Equals(CultureInfo.InvariantCulture) ? "English" : culture.EnglishName;
    }

    static bool IsTraditional(CultureInfo culture)
    {
        for (; culture != CultureInfo.InvariantCulture; culture = culture.Parent)
            if (culture.Name == "zh-Hant")
                return true;
        return false;
    }
}
