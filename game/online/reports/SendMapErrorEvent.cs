/// <summary>Reports the faults that the check of the board finds.</summary>
public static class SendMapErrorEvent
{
    public static void SendOverlapLogEvent(object? p) => Report(FireBaseWarp.LEVEL_ERROR_JEWEL_OVERLAP, "Pieces overlap", p);

    public static void SendNotMatchLogEvent(object? p) =>
        Report(FireBaseWarp.LEVEL_ERROR_JEWEL_NOTMATCH, "Pieces are not where their cells say", p);

    static void Report(string eventName, string fault, object? p)
    {
        if (MapFaults.Read(p) is not var (level, cells))
            return;
        DebugWrap.LogWarning($"{fault} in level {level}: {cells}");
        FireBaseWarp.Instance.LogEvent(eventName, texts: [new("Err", cells), new("Level", FireBaseWarp.Padded(level))]);
    }
}
