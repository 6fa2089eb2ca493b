/// <content>The start of the cloud services: their check, then the remote values. Each answer takes a step.</content>
public sealed partial class SocialManager
{
    const int TokenLength = 32;

    public DependencyStatus dependencyStatus { get; private set; } = DependencyStatus.UnavailableOther;
    public bool IsCloudAvailable => dependencyStatus == DependencyStatus.Available;
    public bool firebaseInitialized { get; private set; }

    /// <summary>Names this installation for one run. It is neither stored nor logged.</summary>
    public string firebaseToken { get; private set; } = "";

    /// <summary>Ends, some steps later, in "EVENT_GET_FIREBASE_REMOTECONFIG", unless the services are not available.</summary>
    public void InitializeFirebaseAndStart()
    {
        if (IsCloudAvailable)
        {
            InitializeFirebaseAndInit();
            return;
        }

        World.Threads.Post(() =>
        {
            CheckDependencies();
            if (IsCloudAvailable)
                InitializeFirebaseAndInit();
            else
                DebugWrap.LogError($"Could not resolve all Firebase dependencies: {dependencyStatus}");
        });
    }

    /// <summary>The remote values become active with the services: a switch read in between would keep its default.</summary>
    public void CheckDependencies()
    {
        dependencyStatus = BuildSettings.Instance.HasRemoteConfig ? DependencyStatus.Available : DependencyStatus.UnavailableDisabled;
        if (IsCloudAvailable)
            RemoteConfig.Instance.FetchAndActivate();
    }

    public void InitializeFirebaseAndInit()
    {
        FireBaseWarp.Instance.FireBaseLogEvent_string(FireBaseWarp.LEVEL_ACTION_OPERATION, 0, "FIRST");
        StartRoutine(Initialize());

        IEnumerator<Wait> Initialize()
        {
            yield return Wait.Run(InitializeRemoteConfig());
            firebaseInitialized = true;
            GetTextID();
        }
    }

    /// <summary>Registers the defaults at once; the routine fetches and activates the remote values.</summary>
    public IEnumerator<Wait> InitializeRemoteConfig()
    {
        RemoteConfig.Instance.SetDefaults(RemoteDefaults());
        return Activate();

        static IEnumerator<Wait> Activate()
        {
            yield return Wait.Frame;
            RemoteConfig.Instance.FetchAndActivate();
        }
    }

    public void GetTextID()
    {
        firebaseToken = ZtUtil.GenerateUniqueId(TokenLength);
        StartRoutine(FetchDataAsync());
    }

    /// <summary>Fetches once more, without activating, and tells that the remote values are there.</summary>
    public IEnumerator<Wait> FetchDataAsync()
    {
        DebugWrap.Log("Fetching data...");
        yield return Wait.Frame;
        RemoteConfig.Instance.Fetch();
        firebaseInitialized = true;
        DebugWrap.Log("Fetching FetchComplete...");
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_GET_FIREBASE_REMOTECONFIG);
    }

    public string GetFBRemoteConfigString(string key) => RemoteConfig.Instance.GetValue(key) ?? "";

    static Dictionary<string, object> RemoteDefaults()
    {
        var defaults = new Dictionary<string, object>
        {
            [FireBaseABVersion.CHARACTER] = 1,
            [FireBaseABVersion.BACKGROUND] = 1,
            [FireBaseABVersion.JEWEL_SHINE_EFFECT] = 0,
            [FireBaseABVersion.JEWEL_3D_MODEL] = 0,
            [FireBaseABVersion.PLAY_SOUND] = 0,
            [FireBaseABVersion.LEVEL] = 0,
            [FireBaseABVersion.JEWEL_MOVE] = 0,
            [FireBaseABVersion.BGM] = 0,
            [FireBaseABVersion.VERSION_CODE] = 0,
            [FireBaseABVersion.VIDEOAD_FOR_ITEM] = 0,
            [FireBaseABVersion.PRELUDE_PROP] = 0,
            [AdsRevenue.ADSLTV_TOP10_KEY] = "0.17602600206737407",
            [AdsRevenue.ADSLTV_TOP20_KEY] = "0.09487299859756604",
            [AdsRevenue.ADSLTV_TOP30_KEY] = "0.059575999417575076",
            [AdsRevenue.ADSLTV_TOP40_KEY] = "0.040391999355051666",
            [AdsRevenue.ADSLTV_TOP50_KEY] = "0.027491000364534557",
        };
        if (TripleEngineData.instance.firstLoadingVersionCode >= Engine.Instance.engineConfig.GetInt(Tunables.dailyTaskABVersionCode))
            defaults[FireBaseABVersion.DAILY_TASK] = 0;
        return defaults;
    }
}
