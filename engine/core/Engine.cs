namespace VoZurovaRevevo.Core;

/// <summary>The root of the engine. It reads the engine's tunables when it is first asked for.</summary>
public sealed class Engine : Singleton<Engine>
{
    public Engine() => engineConfig.Init();

    public EngineConfig engineConfig { get; } = new();

    public EngineSetting engineSetting { get; private set; } = new();

    /// <summary>Takes over what the game has: its assets, and its tunables, which win over the engine's.</summary>
    public void Init(
        AssetContainerRes asset,
        EngineSetting setting,
        IReadOnlyDictionary<string, float>? userDefineEngineConfigDict,
        IReadOnlyDictionary<string, string>? userDefineEngineConfigStrDict)
    {
        engineSetting = setting;
        EngineAssetManager.Instance.container = asset;
        engineConfig.AddDict(userDefineEngineConfigDict);
        engineConfig.AddDict(userDefineEngineConfigStrDict);
    }
}
