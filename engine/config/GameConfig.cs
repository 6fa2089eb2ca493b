using System.Globalization;

namespace VoZurovaRevevo.Triple;

/// <summary>What the build says about itself: its number, and whether it is one for testers.</summary>
public sealed class GameConfig : Singleton<GameConfig>
{
    public const string Plain = "Data/GameConfig.txt";
    const string Enciphered = "Data/GC.data";

    public GameConfig()
    {
        if (Load() is not { } text)
            return;
        var values = SettingLines.Read(text);
        var hasVersion = int.TryParse(values.GetValueOrDefault("version"), NumberStyles.Integer, CultureInfo.InvariantCulture, out var number);
        var hasFlag = bool.TryParse(values.GetValueOrDefault("isQa"), out var flag);
        version = number;
        isQA = flag;
        isComplete = hasVersion && hasFlag;
        if (!isComplete)
            DebugWrap.LogError("The build settings name no version, or not whether the build is for testers: that counts as 0 and false.");
    }

    public int version { get; }

    /// <summary>Opens the panels of testers, and keeps their play out of the records.</summary>
    public bool isQA { get; }

    /// <summary>Whether the file names both the version and whether the build is for testers.</summary>
    internal bool isComplete { get; }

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
}
