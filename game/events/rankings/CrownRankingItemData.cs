/// <summary>A player in a ranking by crowns.</summary>
public sealed record CrownRankingItemData(int rank, string nickname, int headIcon, int headFrame, int crownCount)
    : RankingEntry(rank, nickname, headIcon, headFrame)
{
    public override int Score => crownCount;
}
