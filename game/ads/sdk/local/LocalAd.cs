namespace Provane.Adrotator;

/// <summary>What all ads of the <see cref="LocalAdSdk"/> share: how they load, and what they earn.</summary>
abstract class LocalAd(LocalAdSdk sdk, AdFormat format, string unitId) : IAd
{
    bool _isDestroyed;

    public event Action? Loaded;

    public event Action<string>? FailedToLoad;

    public event Action<AdValue>? Paid;

    public string MediationAdapterClassName => nameof(LocalAdSdk);

    public bool IsLoaded { get; protected set; }

    protected LocalAdSdk Sdk => sdk;

    protected AdFormat Format => format;

    public void Load(AdRequest request)
    {
        var error = sdk.BeginLoad(format, unitId);
        sdk.Later(() =>
        {
            IsLoaded = error is null && !_isDestroyed;
            if (error is null)
                Loaded?.Invoke();
            else
                FailedToLoad?.Invoke(error);
        });
    }

    public abstract void Show();

    public virtual void Destroy()
    {
        _isDestroyed = true;
        IsLoaded = false;
    }

    protected void Pay() => sdk.Later(() => Paid?.Invoke(sdk.Value));
}
