/// <summary>The track of one festival.</summary>
public sealed class FestivalInfo : PassInfo;
