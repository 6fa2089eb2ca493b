/// <summary>The map's counter of lives. No scene has one yet.</summary>
public sealed class Life : Component
{
    /// <summary>The one of the open scene, if it has one.</summary>
    public static Life? Bar => World.Current.Scenes.Find("LifeBar")?.Get<Life>();

    /// <summary>Whether the countdown to the next life runs. If not, it is worked out anew from the stored moment.</summary>
    public bool runTimer { get; set; }

    /// <summary>The same for the time of infinite lives.</summary>
    public bool runTimerInfinite { get; set; }

    /// <summary>The player has been given more time of infinite lives.</summary>
    public void AddInfiniteTimer(int seconds, bool updateDisplay)
    {
    }
}
