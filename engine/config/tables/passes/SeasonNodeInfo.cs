/// <summary>A node of a season's track.</summary>
public sealed class SeasonNodeInfo : PassNodeInfo;
