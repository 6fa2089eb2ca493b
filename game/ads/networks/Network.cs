namespace Provane.Adrotator;

/// <summary>The component of a network. The first of its class in a world is <see cref="current"/>.</summary>
public abstract class Network<T> : Component where T : Network<T>
{
    public static T? current => World.Current.Find<T>();

    public bool isEnabled { get; protected set; } = true;

    public bool isInit { get; protected set; }

    public bool IsInterstitialEnabled() => isEnabled;

    public bool IsVideoEnabled() => isEnabled;

    protected static void Tell(string message) => MyAdRotator.current?.OnAdEvent(message);

    protected override void OnWake() => World.Set(current ?? (T)this);

    protected override void OnDestroyed()
    {
        if (current == this)
            World.Set<T>(null);
    }
}
