/// <summary>The window before a level: its targets, and the boosters to take along.</summary>
public sealed class ObjectivesNewControl : Component
{
    /// <summary>Says what kind of level comes next.</summary>
    public void SetLevelCategory(GameEnum.levelCategory category) => TripleEngineData.instance.levelCateGory = category;

    /// <summary>Redraws the boosters.</summary>
    public void updateItems()
    {
    }
}
