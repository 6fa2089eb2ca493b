namespace VoZurovaRevevo.Client;

/// <summary>A call that the game's server knows. All of them are listed here.</summary>
/// <param name="Name">The last part of its address.</param>
/// <param name="ResultKey">The key that is 1 in an answer which is accepted.</param>
/// <param name="Keys">The keys of its arguments, in the order in which they are written.</param>
public sealed record ServerCall(string Name, string? ResultKey, params string[] Keys)
{
    const string Code = "code", RaceCode = "errcode";

    public static readonly ServerCall
        GuestLogin = new("guestlogin", null, "DeviceID", "GuestID", "ClientVersion"),
        SetPlayerInfo = new("setplayerinfo", null, "Nickname", "Headicon", "Headframe"),
        SetPlayerGameInfo = new("setplayergameinfo", Code, "StarCount", "OpenLevel"),
        SetCrownCount = new("setcrowncount", Code, "CrownCount", "OpenIndex"),
        GetCrownRanking = new("getcrownranking", Code),
        GetCrownRankingGroup = new("getcrownrankinggroup", Code, "OpenLevel"),
        SetStarCount = new("setstarcount", Code, "StarCount"),
        GetStarRanking = new("getstarranking", Code),
        GetActivityData = new("getactivitydata", Code),
        GetCrownRankingGroupAward = new("getcrownrankinggroupaward", Code),
        StartTurtleRace = new("startturtlerace", RaceCode, "OpenLevel"),
        GetTurtleRaceInfo = new("getturtleraceinfo", RaceCode),
        LevelComplete = new("levelcomplete", RaceCode, "levelID"),
        GetTurtleRaceAward = new("getturtleraceaward", RaceCode);

    public Dictionary<string, object?> Arguments(params object?[] values) => Keys.Zip(values).ToDictionary();

    public bool Accepts(long status, Dictionary<string, object?> answer) =>
        status == WebAnswer.Ok && (ResultKey is null || answer.GetValueOrDefault(ResultKey) is 1L);
}
