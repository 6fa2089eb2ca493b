/// <summary>The window that offers an item for a video.</summary>
public sealed class AdPropControl : Component
{
    /// <summary>Shows the item that the video gave, and closes.</summary>
    public void ShowAwrad()
    {
    }
}
