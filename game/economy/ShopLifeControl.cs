/// <summary>The window that sells lives.</summary>
public sealed class ShopLifeControl : Component
{
    /// <summary>The video for a life has been watched.</summary>
    public void AdMobVideoBack()
    {
    }
}
