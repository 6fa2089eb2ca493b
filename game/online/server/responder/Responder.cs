using System.Globalization;
using Json = System.Collections.Generic.Dictionary<string, object?>;

namespace VoZurovaRevevo.Client;

/// <summary>The server of a player who has set none: rankings, crown weeks and races against computer players.</summary>
/// <remarks>It reads requests and writes answers as a real one does, so the same client runs above both.</remarks>
public sealed class Responder : Singleton<Responder>, IWebTransport
{
    public const string StateKey = "LocalServer_State";

    const int BadRequest = 400, NotFound = 404, UnknownToken = 1004, ExpiredToken = 1005;

    /// <summary>What each call does. Null refuses it.</summary>
    static readonly IReadOnlyDictionary<string, (ServerCall Call, Func<ResponderState, Json, Json?> Run)> Calls =
        new (ServerCall Call, Func<ResponderState, Json, Json?> Run)[]
        {
            (ServerCall.GuestLogin, static (state, _) => Instance.LogIn(state)),
            (ServerCall.SetPlayerInfo, SetProfile),
            (ServerCall.SetPlayerGameInfo, SetStars),
            (ServerCall.SetStarCount, SetStars),
            (ServerCall.SetCrownCount, SetCrowns),
            (ServerCall.GetStarRanking, static (state, _) => List("star", Ranking.OfStars(state))),
            (ServerCall.GetCrownRanking, static (state, _) => List("crown", Ranking.OfCrowns(state))),
            (ServerCall.GetCrownRankingGroup, static (state, _) => List("crown", Ranking.OfGroup(state))),
            (ServerCall.GetActivityData, static (state, _) => Activities(state)),
            (ServerCall.GetCrownRankingGroupAward, static (state, _) => ClaimGroupPlace(state)),
            (ServerCall.StartTurtleRace, static (state, _) => StartRace(state)),
            (ServerCall.GetTurtleRaceInfo, static (state, _) => Racers(state)),
            (ServerCall.LevelComplete, static (state, _) => CountWin(state)),
            (ServerCall.GetTurtleRaceAward, static (state, _) => ClaimRace(state)),
        }.ToDictionary(entry => entry.Call.Name);

    string? _token;
    long _tokenEnd;
    int _logins;

    /// <summary>Works in the step in which it answers, so that a claim and the grant that follows it are one save.</summary>
    public IEnumerator<Wait> Post(WebPost post, Action<WebAnswer> answered)
    {
        yield return Wait.Frame;
        using var together = World.Current.Preferences.HoldSaves();
        answered(Answer(post));
    }

    public WebAnswer Answer(WebPost post)
    {
        if (!Calls.TryGetValue(post.Name, out var known))
            return new WebAnswer(NotFound);
        if (ServerJson.ReadObject(post.Body) is not { } arguments)
            return new WebAnswer(BadRequest);

        var state = ResponderState.Load();
        var status = known.Call == ServerCall.GuestLogin ? WebAnswer.Ok : CheckToken(post, state);
        var result = status == WebAnswer.Ok ? known.Run(state, arguments) : null;
        state.Store();
        var answer = new Json(result ?? []) { ["status"] = status };
        if (known.Call.ResultKey is { } key)
            answer[key] = result is null ? 0 : 1;
        return new WebAnswer(WebAnswer.Ok, JsonText.Write(answer));
    }

    static string Written(long seconds) =>
        new DateTime(seconds * TimeSpan.TicksPerSecond).ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);

    static Json SetProfile(ResponderState state, Json given)
    {
        var old = state.Player;
        state.Player = new Profile(
            given.Text("Nickname") ?? old.Name, given.Int("Headicon") ?? old.Head, given.Int("Headframe") ?? old.Frame);
        return [];
    }

    static Json SetStars(ResponderState state, Json given)
    {
        state.Stars = Math.Max(0, given.Int("StarCount") ?? state.Stars);
        return Standing(state);
    }

    static Json SetCrowns(ResponderState state, Json given)
    {
        if (given.Int("OpenIndex") == state.Week)
            state.Crowns = Math.Max(0, given.Int("CrownCount") ?? state.Crowns);
        return Standing(state);
    }

    static Json Standing(ResponderState state) => new()
    {
        ["star_rank"] = Ranking.OfStars(state).Place,
        ["crown_rank"] = Ranking.OfCrowns(state).Place,
        ["crowngroup_rank"] = Ranking.OfGroup(state).Place,
        ["crown_count"] = state.Crowns,
        ["last_crown_rank"] = state.GroupPlace,
    };

    /// <param name="counted">"star" or "crown".</param>
    static Json List(string counted, Ranking ranking) =>
        new() { [$"{counted}_rank"] = ranking.Place, [$"{counted}_ranking"] = ranking.Rows($"{counted}Count") };

    static Json Activities(ResponderState state) => new()
    {
        ["activity_data"] = new[] { Activity(ServerActivityData.CrownGroup, state), Activity(ServerActivityData.TurtleRace, state) },
        ["turtleRaceRank"] = state.Race?.Place(state) ?? 0,
        ["InTurtleRace"] = state.Race is null ? 0 : 1,
        ["lastCrownGroupRank"] = state.GroupPlace,
    };

    /// <summary>The index must never go back: one that differs from the last begins a new round, and wipes the player's crowns.</summary>
    static Json Activity(int id, ResponderState state) => new()
    {
        ["id"] = id,
        ["isOpen"] = 1,
        ["startTime"] = Written(state.WeekStart),
        ["endTime"] = Written(state.WeekEnd),
        ["openIndex"] = state.Week,
        ["maxLevel_new"] = QvMapData.Instance.maxLevel,
    };

    static Json? ClaimGroupPlace(ResponderState state)
    {
        if (state.GroupPlace == 0)
            return null;
        state.GroupPlace = 0;
        return [];
    }

    /// <summary>A race that is undecided, or won and not yet paid, is not replaced.</summary>
    static Json? StartRace(ResponderState state)
    {
        if (state.Race?.IsLost(state) != false)
            state.Race = new Race(state.Now, Levels: 0, state.Now);
        return Racers(state);
    }

    static Json? Racers(ResponderState state) => state.Race is { } race ? new() { ["turule_race_info"] = race.Rows(state) } : null;

    static Json? CountWin(ResponderState state)
    {
        state.Race = state.Race?.AfterWin(state.Now);
        return state.Race is { } race ? new() { ["turtle_rank"] = race.Place(state) } : null;
    }

    static Json? ClaimRace(ResponderState state)
    {
        if (state.Race is not { } race || !race.IsWon(state))
            return null;
        state.Race = null;
        return new() { ["turtle_rank"] = race.Place(state) };
    }

    /// <summary>It gives no guest id: that would be stored, and one day sent to a real server.</summary>
    Json LogIn(ResponderState state)
    {
        _token = $"local-login-{++_logins}";
        // Only a new login brings the next week's times.
        _tokenEnd = Math.Min(state.Now + TimeSpan.SecondsPerHour, state.WeekEnd);
        return new()
        {
            ["token"] = _token,
            ["time"] = Written(state.Now),
            ["version"] = PlatformFunc.version2str(PlatformFunc.GetAppVersion()),
            ["crown_starttime"] = Written(state.WeekStart),
            ["crown_endtime"] = Written(state.WeekEnd),
        };
    }

    int CheckToken(WebPost post, ResponderState state)
    {
        if (_token is null || post.Headers.GetValueOrDefault(WebPost.Authorization) != $"Bearer {_token}")
            return UnknownToken;
        return state.Now < _tokenEnd ? WebAnswer.Ok : ExpiredToken;
    }
}
