/// <summary>The window that offers more moves when they have run out.</summary>
public sealed class LoadingBoard : Component
{
    /// <summary>The video for three moves has been watched.</summary>
    public void AdMobVideoBack()
    {
    }
}
