/// <summary>Tells those who show texts that the language has changed.</summary>
public sealed class LocalizationManager : Singleton<LocalizationManager>
{
    GameVoidDelegate? _onLocalize;

    public delegate void GameVoidDelegate();

    public static event GameVoidDelegate? OnLocalize
    {
        add => Instance._onLocalize += value;
        remove => Instance._onLocalize -= value;
    }

    internal static void Tell()
    {
        foreach (var listener in Delegate.EnumerateInvocationList(Instance._onLocalize))
            if (listener.Target is not Component { IsDestroyed: true })
                World.Current.Guarded(listener.Invoke);
    }
}
