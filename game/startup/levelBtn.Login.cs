/// <content>Signing in to a social network. None is connected, so it stands in the log.</content>
public partial class levelBtn
{
    /// <summary>Opens the window in which the player waits.</summary>
    public PopupOpener? LoadingBg { get; set; }

    /// <inheritdoc cref="LoadingBgControl.ShowError"/>
    public void CloseLoadingBg(string errorStr, float waittime, bool close) =>
        World.Scenes.Find(LoadingBgControl.ObjectName)?.Get<LoadingBgControl>()?.ShowError(errorStr, waittime, close);

    /// <summary>Tries again after a while.</summary>
    public IEnumerator<Wait> OnLoadingCompleted(float waitTime, bool firstlogin)
    {
        yield return Wait.Seconds(waitTime);
        Arrange(true, firstlogin);
    }

    /// <summary>Goes on after a sign-in.</summary>
    public void Arrange(bool isSocialReady, bool firstlogin) => Log.Info($"sign-in ready={isSocialReady} first={firstlogin}");

    public void FbLoginFailWinOpen() => Log.Info("sign-in failed");
}
