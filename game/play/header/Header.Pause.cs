/// <content>The pause button and the back key.</content>
public sealed partial class Header
{
    public SceneObject? pauseWinObject { get => field.Alive(); private set; }

    /// <summary>Opens the pause window; while a booster is armed it only puts that away.</summary>
    public void ShowPauseMenu()
    {
        if (MaskBgObj is { IsActive: true })
        {
            CancelBoosters("");
            return;
        }

        if (GameManager.current is not { } loop)
            return;
        loop.IsLevelCompleted();
        if (loop.GameMode != GameModes.Play)
            return;

        CancelBoosters("");
        EventSystem.Instance.PlaySound("buttonClick");
        pauseWinObject ??= PopupCreate.Instance.OpenPopup(World.Templates.Find(Configure.Pause), openMust: true);
        loop.OnGamePause(true);
    }

    void OnBackKey()
    {
        if (QvGameData.isShowWaiting)
            return;
        if (PopupManager.Instance.NothingIsShowing())
            ShowPauseMenu();
        else
            PopupManager.Instance.RemoveTopPopup();
    }
}
