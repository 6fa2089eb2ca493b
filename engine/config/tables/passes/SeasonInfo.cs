/// <summary>The track of one season.</summary>
public sealed class SeasonInfo : PassInfo;
