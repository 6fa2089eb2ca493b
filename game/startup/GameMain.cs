/// <summary>Prepares the engine when the game starts, and lives until it ends.</summary>
public sealed partial class GameMain : Component
{
    /// <summary>The engine asks the game only through its hooks, so they are filled before the tables and the first level are read.</summary>
    protected override void OnWake()
    {
        Object.Survives = true;
        var tables = ConfigManager.Instance;
        Engine.Instance.Init(new AssetContainerRes(), new EngineSetting(), tables.LoadGameConfigDict(), tables.LoadGameConfigStrDict());
        Engine.Instance.engineConfig.SetJewelMoveConfig(isAVersoin: FireBaseABVersion.GetABValue(FireBaseABVersion.JEWEL_MOVE) == 0);
        SetEngineDelegate();
        SetLevelHooks();
        SetConfigManagerHandler();
        tables.Load();
        N_ItemConfigs.Instance.Load();
    }
}
