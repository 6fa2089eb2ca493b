/// <summary>A node of a festival's track.</summary>
public sealed class FestivalNodeInfo : PassNodeInfo;
