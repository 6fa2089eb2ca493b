/// <summary>The window that sells lives.</summary>
public sealed class ShopLifeControl : Component
{
    /// <summary>The video for a life has been watched.</summary>
    public void AdMobVideoBack()
    {
    }

    /// <summary>Whether it shows lives and coins itself, as it does outside the map.</summary>
    public bool ShowsOwnCounters => false;

    public void UpdateCost()
    {
    }
}
