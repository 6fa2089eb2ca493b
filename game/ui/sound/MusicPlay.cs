/// <summary>Lets a button of the tutorial be heard.</summary>
public sealed class MusicPlay : Component
{
    public void PlayGuideMusic() => EventSystem.Instance.PlaySound("menuCloseClick");
}
