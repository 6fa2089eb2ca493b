/// <summary>Turns all sounds but the music on and off.</summary>
public sealed class SoundButton : SwitchButton
{
    protected override string Key => PlayerSwitch.Sound;

    protected override void Apply(bool on)
    {
        SoundManager.current.UpdateSoundOn();
        EventSystem.Instance.PushEvent(EventNames.EVENT_AUDIO_UPDATE_SOUND);
    }
}
