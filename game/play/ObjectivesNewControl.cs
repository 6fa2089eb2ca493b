/// <summary>The window before a level: its targets, and the boosters to take along.</summary>
public sealed class ObjectivesNewControl : Component
{
    /// <summary>Redraws the boosters.</summary>
    public void updateItems()
    {
    }
}
