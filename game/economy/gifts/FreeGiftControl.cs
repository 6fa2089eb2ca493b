/// <summary>The window that offers a gift for a video, once in a while.</summary>
public sealed class FreeGiftControl : Component
{
    /// <summary>Under this key the moment of the last gift is stored, in ticks.</summary>
    public const string LastTimeKey = "LastFreeGiftTimeTicks";

    /// <summary>Counts down to the next gift.</summary>
    public void SetNextFreeTime()
    {
    }

    /// <summary>Shows the gift that the video gave, and closes.</summary>
    public void ShowAwrad()
    {
    }
}
