/// <summary>Prepares the engine when the game starts, and lives until it ends.</summary>
public sealed partial class GameMain : Component
{
    /// <summary>Empty, so no level makes effects in advance: making one when it is needed takes some microseconds. All assets are found by their names.</summary>
    public AssetContainerRes container { get; set; } = new();

    public AssetItemTypeRelation assetItemRelation { get; set; } = new();
    public EngineSetting engineSetting { get; set; } = new();

    /// <summary>The engine asks the game only through its hooks, so they are filled before the tables and the first level are read.</summary>
    protected override void OnWake()
    {
        Object.Survives = true;
        // After everybody else: a level that is closed books its end first.
        World.Scenes.AfterQuit += SaveForQuit;
        // The rules for ads are those of this platform on the desktop too.
        QvGameData.gamePlatfom = GameEnum.GamePlatform.PLATFORM_ANDROID;
        var tables = ConfigManager.Instance;
        Engine.Instance.Init(container, engineSetting, tables.LoadGameConfigDict(), tables.LoadGameConfigStrDict());
        assetItemRelation.Init();
        EngineAssetManager.Instance.relations = assetItemRelation.dict;
        Engine.Instance.engineConfig.SetJewelMoveConfig(isAVersoin: FireBaseABVersion.GetABValue(FireBaseABVersion.JEWEL_MOVE) == 0);
        SetEngineDelegate();
        SetLevelHooks();
        SetConfigManagerHandler();
        tables.Load();
        N_ItemConfigs.Instance.Bind(N_ItemConfigs.BindScnen.splash);
    }

    protected override void OnDestroyed() => World.Scenes.AfterQuit -= SaveForQuit;
}
