/// <summary>A level that lacks stars, and how many it has.</summary>
public readonly record struct MoreStarBtnData(int level, int star);
