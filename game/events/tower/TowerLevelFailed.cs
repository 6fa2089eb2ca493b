/// <summary>The window that offers more moves when those of a tower level have run out.</summary>
public sealed class TowerLevelFailed : Component
{
    /// <summary>The video for three moves has been watched.</summary>
    public void AdMobVideoBack()
    {
    }
}
