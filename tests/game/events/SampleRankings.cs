namespace Zintaro.Tests;

/// <summary>Rankings of any length, as if the server had sent them: for tests, the gallery and benchmarks.</summary>
public static class SampleRankings
{
    static readonly string[] Names = ["Oskar", "Mira", "Juno", "Pavel", "Marigold57", "Remy", "Tilda"];

    public static void Tell(int rows, int ownRank)
    {
        const int firstFace = 43, plainFrame = 48, seasonFrame = 26;
        var told = ServerGameData.Instance;
        told.starRank = told.crownRank = told.curCrownGroupRank = ownRank;
        TripleEngineData.instance.StarAllNumber = told.crownCount = Score(ownRank);
        for (var rank = 1; rank <= rows; rank++)
        {
            var (name, face, frame) = (Names[(rank - 1) % Names.Length], firstFace + rank % 5, rank % 4 == 2 ? seasonFrame : plainFrame);
            told.starRankings.Add(new ServerStarRanking(Score(rank), name, face, frame));
            told.crownRankings.Add(new ServerCrownRanking(Score(rank), name, face, frame));
        }

        told.crownGroupRankings.AddRange(told.crownRankings.Take(20));

        int Score(int rank) => 4 * (rows - rank) + 7;
    }
}
