/// <summary>Lets a button of the tutorial be heard.</summary>
public sealed class MusicPlay : Component
{
    public void PlayGuideMusic() => EventSystem.Instance.PushEvent(EventNames.EVENT_AUDIO_PLAY_BY_KEY, "menuCloseClick");
}
