using QvEngineFB;
using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>The engine's tunables, over which the game lays its own.</summary>
public sealed class EngineConfig : ConfigBase
{
    public const string ENGINE_CONFIG_DATA = "EngineData/EngineConfig.data";

    public JewelMoveConfig jewelMoveConfig { get; } = new();

    /// <summary>The level whose window the map opens by itself; 0 or less for none.</summary>
    public int autoPopup { get; set; }

    static bool AdsNeverOpen => QvGameData.gamePlatfom == GameEnum.GamePlatform.PLATFORM_IOS;

    public void Init()
    {
        LoadFile();
        autoPopup = GetInt(Tunables.autoPopup);
    }

    public void AddDict(IReadOnlyDictionary<string, float>? dict)
    {
        foreach (var (key, value) in dict ?? new Dictionary<string, float>())
            Add(key, value, modify: true);
    }

    public void AddDict(IReadOnlyDictionary<string, string>? dict)
    {
        foreach (var (key, value) in dict ?? new Dictionary<string, string>())
            Add(key, value);
    }

    /// <summary>Takes up one of the two ways in which jewels move.</summary>
    public void SetJewelMoveConfig(bool isAVersoin)
    {
        jewelMoveConfig.changeJewelTime = Value(Tunables.changeJewelTime);
        jewelMoveConfig.decay_type = (int)Value(Tunables.decay_type);
        jewelMoveConfig.drop_speed = new Vector3(Value(Tunables.drop_speed_x), Value(Tunables.drop_speed_y), Value(Tunables.drop_speed_z));
        jewelMoveConfig.drop_speed_max = Value(Tunables.drop_speed_max);
        jewelMoveConfig.drop_gravity = Value(Tunables.drop_gravity);
        jewelMoveConfig.drop_continuity = Value(Tunables.drop_continuity) == 1;
        jewelMoveConfig.gravity_add = Value(Tunables.gravity_add);
        jewelMoveConfig.gravity_region = Value(Tunables.gravity_region);
        jewelMoveConfig.gravity_decay = Value(Tunables.gravity_decay);
        jewelMoveConfig.bounce_time = Value(Tunables.bounce_time);
        jewelMoveConfig.bounce_height = Value(Tunables.bounce_height);
        jewelMoveConfig.drop_stop_time = Value(Tunables.drop_stop_time);
        jewelMoveConfig.togetherTime = Value(Tunables.togetherTime);
        jewelMoveConfig.togetherWaitTime = Value(Tunables.togetherWaitTime);
        jewelMoveConfig.waitTimeAfterTogether = Value(Tunables.waitTimeAfterTogether);

        float Value(string key) => Get(isAVersoin ? key : key + Tunables.SecondMotion);
    }

    /// <summary>Whether the player has come far enough to see ads.</summary>
    public bool IsBiggerThenAdOpenLevel() => !AdsNeverOpen && TripleEngineData.instance.openedLevel >= GetAdOpenLevel();

    /// <summary>The first level with ads.</summary>
    public int GetAdOpenLevel() => AdsNeverOpen ? int.MaxValue : GetInt(Tunables.AdOpenLevel);

    void LoadFile()
    {
        foreach (var row in TableFile.ReadRows<EngineConfigFlatBuf>(ENGINE_CONFIG_DATA))
            Add(row.Key ?? "", row.Value, modify: true);
    }
}
