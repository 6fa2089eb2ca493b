namespace GameEngine;

/// <summary>Reports named events with parameters. They go to the <see cref="ReportLog"/> and are never posted; no report throws.</summary>
public sealed partial class FireBaseWarp : Singleton<FireBaseWarp>
{
    const int NumberWidth = 5;

    /// <summary>Filled on the left with zeros, also before a minus sign.</summary>
    public static string Padded(string number) => number.PadLeft(NumberWidth, '0');

    /// <summary>While the cloud services are not available the event is dropped, unless it is <see cref="EXCEPTION"/>.</summary>
    public void LogEvent(string eventName,
        FirebaseParam<long>[]? integers = null, FirebaseParam<string>[]? texts = null, FirebaseParam<double>[]? doubles = null)
    {
        if (eventName == EXCEPTION || SocialManager.current.IsCloudAvailable)
            Record(eventName, [.. Untyped(integers), .. Untyped(texts), .. Untyped(doubles)]);
    }

    /// <summary>What the player did in a feature.</summary>
    public void FireBaseLogEvent(string eventName, int id, int customvalue) =>
        LogEvent(eventName, texts: [Number("id", id), Number("customvalue", customvalue)]);

    /// <summary>What the player does with a level. It is not recorded.</summary>
    public void FireBaseLogEvent_string(string eventName, int id, string value)
    {
    }

    public void GameLogEvent(int id, int level) => LogEvent(ACTION_MARK, texts: [Number("id", id), Number("lv", level)]);

    public void CollectMissileLogEvent(string eventName, int level) => LogEvent(eventName, texts: [Number("id", level)]);

    public void ExceptionLogEvent(int id) => LogEvent(EXCEPTION, [new("id", id)]);

    public void TowerExceptionLogEvent(int floorIndex, int floorCount) =>
        LogEvent(TOWER_EXCEPTION, [new("floorIndex", floorIndex), new("floorCount", floorCount)]);

    /// <summary>What the player did in the rating windows. The action is named "star" too.</summary>
    public void CommentEvent(int action, string star, string reason) =>
        LogEvent(ACTION_COMMENT, [new("star", action)], [new("star", star), new("reason", reason)]);

    static FirebaseParam<string> Number(string name, int value) => new(name, Padded($"{value}"));

    static IEnumerable<FirebaseParam<object>> Untyped<T>(FirebaseParam<T>[]? parameters) where T : notnull =>
        parameters?.Select(static parameter => new FirebaseParam<object>(parameter.paramName, parameter.value)) ?? [];

    /// <summary>The parameters are a list, because a name may come twice.</summary>
    static void Record(string eventName, FirebaseParam<object>[] parameters)
    {
        if (!ReportLog.Instance.IsWanted)
            return;
        var list = parameters.Select(static one =>
            new OrderedDictionary<string, object> { ["name"] = one.paramName, ["value"] = one.value });
        ReportLog.Instance.Add(JsonText.Write(new OrderedDictionary<string, object> { ["event"] = eventName, ["parameters"] = list }));
    }
}
