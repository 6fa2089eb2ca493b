/// <summary>The window that shows a reward. It has no template yet, so none opens.</summary>
public sealed class GiftControl : Component
{
    /// <summary>Shows awards that the player has been given, and calls when they have flown to their places.</summary>
    public void Show(IReadOnlyList<GameItemConf> awards, Action? arrived = null) => arrived?.Invoke();
}
