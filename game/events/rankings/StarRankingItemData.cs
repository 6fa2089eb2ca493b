/// <summary>A player in a ranking by stars.</summary>
public sealed record StarRankingItemData(int rank, string nickname, int headIcon, int headFrame, int starCount)
    : RankingEntry(rank, nickname, headIcon, headFrame)
{
    public override int Score => starCount;
}
