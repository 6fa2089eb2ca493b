using System.Globalization;

namespace VoZurovaRevevo.Triple;

/// <summary>What the build says about itself: its number, and whether it is one for testers.</summary>
public sealed class GameConfig : Singleton<GameConfig>
{
    const string Plain = "Data/GameConfig.txt";
    const string Enciphered = "Data/GC.data";

    public GameConfig()
    {
        var values = SettingLines.Read(Load());
        if (values.TryGetValue("version", out var number))
            version = int.TryParse(number, NumberStyles.Integer, CultureInfo.InvariantCulture, out var v) ? v : Wrong("version", number, 0);
        if (values.TryGetValue("isQa", out var flag))
            isQA = bool.TryParse(flag, out var qa) ? qa : Wrong("isQa", flag, false);
    }

    public int version { get; }

    /// <summary>Opens the panels of testers, and keeps their play out of the records.</summary>
    public bool isQA { get; }

    static string? Load()
    {
        if (!OperatingSystem.IsAndroid() && !OperatingSystem.IsIOS())
            return AssetSyncLoader.LoadTextFileFromStreamingAsset(Plain);
        try
        {
            return AESEncrypt.AesDecrypt(AssetSyncLoader.LoadTextFileFromStreamingAsset(Enciphered));
        }
        catch (Exception e)
        {
            DebugWrap.LogError($"{Enciphered} can't be read: {e.Message}");
            return null;
        }
    }

    static T Wrong<T>(string key, string value, T instead)
    {
        DebugWrap.LogError($"The build settings have {key}={value}.");
        return instead;
    }
}
