using static VoZurovaRevevo.Core.EventNames;
using Answer = System.Collections.Generic.Dictionary<string, object?>;

/// <content>The three rankings. A request ends with its completion event, and answers false when the held rows will do.</content>
public static partial class ServerEventProcess
{
    const int LongestList = 1000, LargestGroup = CrownGroupAwardConfMan.PlayersOfAGroup;

    static readonly TimeSpan RankingLasts = TimeSpan.FromMinutes(15);

    public static bool SendRequestCrownRanking() =>
        RequestRanking(ServerCall.GetCrownRanking, [], LoopLevels.crownCount, EVENT_GET_CROWNRANKING_COMPLETE, static answer =>
        {
            Told.crownRank = answer.Int("crown_rank") ?? Told.crownRank;
            return Refill(Told.crownRankings, answer.Rows("crown_ranking"), ServerCrownRanking.Read, LongestList);
        });

    public static bool SendRequestCrownGroupRanking() => RequestRanking(
        ServerCall.GetCrownRankingGroup, [Player.openedLevel], LoopLevels.crownCount, EVENT_GET_CROWNGROUPRANKING_COMPLETE, static answer =>
        {
            Told.curCrownGroupRank = answer.Int("crown_rank") ?? Told.curCrownGroupRank;
            return Refill(Told.crownGroupRankings, answer.Rows("crown_ranking"), ServerCrownRanking.Read, LargestGroup);
        });

    public static bool SendRequestStarRanking() =>
        RequestRanking(ServerCall.GetStarRanking, [], Player.StarAllNumber, EVENT_GET_STARRANKING_COMPLETE, static answer =>
        {
            TakeStarRank(answer);
            return Refill(Told.starRankings, answer.Rows("star_ranking"), ServerStarRanking.Read, LongestList);
        });

    /// <param name="count">The player's stars or crowns. When they change, the list is asked for at once.</param>
    /// <param name="hasList">Takes up an answer, and tells whether it had a list.</param>
    static bool RequestRanking(ServerCall call, object?[] values, int count, string completion, Func<Answer, bool> hasList)
    {
        var (requests, now) = (World.Current.Get<LastRequests>(), World.Current.Clock.Local);
        if (requests.TryGetValue(call.Name, out var last) && last.Count == count && (now - last.Time).Duration() < RankingLasts)
        {
            Events.PushEvent(completion);
            return false;
        }

        // A request that fails counts too, so that a server in trouble is left alone.
        requests[call.Name] = (count, now);
        Send(call, values, Take, completion);
        return true;

        void Take(Answer answer)
        {
            if (hasList(answer))
                Told.ToldRankings.Add(completion);
        }
    }

    /// <returns>Whether there is a list. Without one the rows that are held stay.</returns>
    static bool Refill<T>(List<T> held, IEnumerable<Answer>? rows, Func<Answer, T> read, int atMost)
    {
        if (rows is null)
            return false;
        held.Clear();
        held.AddRange(rows.Take(atMost).Select(read));
        return true;
    }

    sealed class LastRequests : Dictionary<string, (int Count, DateTime Time)>;
}
