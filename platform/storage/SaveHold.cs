namespace Zintaro.Platform;

/// <summary>Keeps changes of the preferences together. It lives on the stack, so no routine can hold it over a wait.</summary>
public readonly ref struct SaveHold(Preferences preferences)
{
    public void Dispose() => preferences.EndHold();
}
