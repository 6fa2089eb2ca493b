/// <summary>A window of the game. The back key knows it, and it is heard when it comes and goes.</summary>
public sealed partial class Popup : QvPopup
{
    public override void Open(bool NotAddBg = false, string canvasName = "Canvas")
    {
        base.Open(NotAddBg, canvasName);
        PlaySound("menuOpenClick");
    }

    public override void Close()
    {
        if (IsClosing)
            return;
        base.Close();
        MenuCloseClickAudio();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        PopupManager.Instance.Add(this);
        if (_hidesBanner)
            MyAdRotator.current?.HideBanner(Admob.Name);
    }

    protected override void OnDisabled()
    {
        PopupManager.Instance.Remove(this);
        base.OnDisabled();
    }

    protected override void PlaySound(string key, bool solo = false) =>
        EventSystem.Instance.PushEvent(solo ? EventNames.EVENT_AUDIO_PLAY_BY_KEY_SOLO : EventNames.EVENT_AUDIO_PLAY_BY_KEY, key);
}
