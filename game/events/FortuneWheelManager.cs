/// <summary>The window of the lucky wheel.</summary>
public sealed class FortuneWheelManager : Component
{
    /// <summary>The video for a spin has been watched.</summary>
    public void AdMobVideoBack()
    {
    }
}
