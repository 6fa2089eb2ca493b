/// <summary>Turns the music on and off.</summary>
public sealed class MusicButton : SwitchButton
{
    protected override string Key => PlayerSwitch.Music;

    protected override void Apply(bool on)
    {
        BackgroundMusic.Instance?.TurnOn(on);
        SoundManager.current.UpdateMusicOn();
        EventSystem.Instance.PushEvent(EventNames.EVENT_AUDIO_UPDATE_MUSIC);
    }
}
