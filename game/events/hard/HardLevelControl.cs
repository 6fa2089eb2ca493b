/// <summary>The window of a group of hard levels. It has no look yet.</summary>
public sealed class HardLevelControl : Component
{
    public HardLevel? Group { get; private set; }

    public bool IsFirstVisit { get; private set; }

    public void Init(HardLevel hardLevel, bool isFirst) => (Group, IsFirstVisit) = (hardLevel, isFirst);
}
