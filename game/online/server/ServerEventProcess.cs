using static VoZurovaRevevo.Core.EventNames;
using Answer = System.Collections.Generic.Dictionary<string, object?>;

/// <summary>What the game tells and asks its server, and what the answers change. One that is not accepted changes nothing.</summary>
public static partial class ServerEventProcess
{
    static ServerGameData Told => ServerGameData.Instance;

    static TripleEngineData Player => TripleEngineData.instance;

    static LoopLevelData LoopLevels => ActivityData.Instance.loopLevelData;

    static EventSystem Events => EventSystem.Instance;

    /// <summary>Only the first call of a run sends anything.</summary>
    public static void SendGameInfoToServer()
    {
        if (GameGlobalData.Instance.isSendDataToServer)
            return;
        GameGlobalData.Instance.isSendDataToServer = true;
        Send(ServerCall.SetPlayerGameInfo, [UnlessTester(Player.StarAllNumber), Player.openedLevel], static answer =>
        {
            TakeStarRank(answer);
            TakeCrownRanks(answer);
            Told.crownCount = answer.Int("crown_count") ?? Told.crownCount;
            Told.lastCrownGroupRank = answer.Int("last_crown_rank") ?? Told.lastCrownGroupRank;
            Events.PushEvent(EVENT_GET_LAST_CROWN_GROUP_AWARD);
        });
    }

    public static void SendCrownCountToServer(int count)
    {
        if (count == 0)
            return;
        Told.crownCount = count;
        Told.MissedCrowns = false;
        Send(
            ServerCall.SetCrownCount, [UnlessTester(count), LoopLevels.openIndex], TakeCrownRanks,
            refused: static () => Told.MissedCrowns = true);
    }

    public static void SendStarCountToServer()
    {
        if (Player.StarAllNumber != 0)
            Send(ServerCall.SetStarCount, [Player.StarAllNumber], TakeStarRank);
    }

    public static void RequestServerActivityData() => Send(ServerCall.GetActivityData, [], TakeActivities);

    /// <summary>Claims the award for last week's place in the group.</summary>
    /// <param name="answered">Learns whether the server accepts the claim, and grants the award then.</param>
    public static void C2S_GetCrownGroupAward(Action<bool>? answered = null) =>
        Send(ServerCall.GetCrownRankingGroupAward, [], _ => answered?.Invoke(true), refused: () => answered?.Invoke(false));

    /// <param name="completion">An event that is raised whatever the answer is.</param>
    static void Send(ServerCall call, object?[] values, Action<Answer>? accepted, string? completion = null, Action? refused = null)
    {
        Qv_Client.RequestCallBack reply = (status, answer) =>
        {
            if (answer is not null && call.Accepts(status, answer))
                accepted?.Invoke(answer);
            else
                refused?.Invoke();
            if (completion is not null)
                Events.PushEvent(completion);
        };
        Events.PushEvent(EVENT_SEND_EVENT_TO_SERVER, call.Name, call.Arguments(values), reply);
    }

    /// <summary>Testers stay out of the rankings.</summary>
    static int UnlessTester(int count) => GameConfig.Instance.isQA ? 0 : count;

    static void TakeStarRank(Answer answer) => Told.starRank = answer.Int("star_rank") ?? Told.starRank;

    static void TakeCrownRanks(Answer answer)
    {
        Told.crownRank = answer.Int("crown_rank") ?? Told.crownRank;
        Told.curCrownGroupRank = answer.Int("crowngroup_rank") ?? Told.curCrownGroupRank;
    }

    static void TakeActivities(Answer answer)
    {
        foreach (var activity in answer.Rows("activity_data")?.Select(ServerActivityData.Read) ?? [])
            if (activity.id == ServerActivityData.CrownGroup)
                TakeCrownGroup(activity);
            else if (activity.id == ServerActivityData.TurtleRace)
                TakeTurtleRace(activity, answer);

        if (answer.Int("lastCrownGroupRank") is not { } place)
            return;
        Told.lastCrownGroupRank = place;
        if (place > 0)
            Events.PushEvent(EVENT_GET_LAST_CROWN_GROUP_AWARD);
    }

    static void TakeCrownGroup(ServerActivityData activity)
    {
        Told.crownGroupActivityData = activity;
        if (!activity.isOpen)
            return;
        // Crowns that were won while the server could not be reached.
        if ((Told.MissedCrowns || LoopLevels.crownCount > Math.Max(0, Told.crownCount))
            && ActivityData.Instance.switchRuntimeMan.IsOpenIndexSame(switchType.loopLevel, activity.openIndex))
            SendCrownCountToServer(LoopLevels.crownCount);
        Events.PushEvent(EVENT_UPDATE_ACTIVITY_ICON, switchType.loopLevel);
    }
}
