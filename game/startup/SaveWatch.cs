/// <summary>Looks after the player's files. Whenever nothing can be saved it tries again, and says so once.</summary>
public sealed class SaveWatch : Component
{
    public const float RetrySeconds = 2;

    double _nextTry;
    Popup? _notice;
    bool _wasRead;

    protected override void OnWake() => Object.Survives = true;

    protected override void OnStep()
    {
        if (Clock.UnscaledNow < _nextTry)
            return;
        _nextTry = Clock.UnscaledNow + RetrySeconds;
        if (World.Preferences.Check() == SaveTrouble.None || World.Preferences.Save())
            _wasRead = false;
        // A notice that went with its scene before the player closed it comes again.
        else if (!_wasRead && _notice.Alive() is null)
            Tell();
    }

    void Tell()
    {
        // A lesson lies above the usual windows, and the start scene has only the main canvas.
        if ((World.Scenes.Find(Canvases.Highest) ?? World.Scenes.Find(Canvases.Main)) is not { } canvas)
            return;
        _notice = PopupCreate.Instance.OpenPopupReturnPopUp(World.Templates.Find(ErrorShowControl.Window), ParentCanvasName: canvas.Name);
        if (_notice is null)
            return;
        _notice.Get<ErrorShowControl>()!.Set("IDS_SAVE_FAILED_TITLE", "IDS_SAVE_FAILED");
        _notice.closeCallBack = _ => _wasRead = true;
    }
}
