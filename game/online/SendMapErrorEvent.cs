/// <summary>Reports the faults that the check of the board finds.</summary>
public static class SendMapErrorEvent
{
    public static void SendOverlapLogEvent(object? p) => Report("Pieces overlap", p);

    public static void SendNotMatchLogEvent(object? p) => Report("Pieces are not where their cells say", p);

    static void Report(string fault, object? p)
    {
        if (MapFaults.Read(p) is var (level, cells))
            DebugWrap.LogWarning($"{fault} in level {level}: {cells}");
    }
}
