namespace Zintaro.Tests;

/// <summary>Sees that each piece that leaves the board counts for the targets, and does so once.</summary>
sealed class PieceCount
{
    readonly Dictionary<(Qv_Jewel Piece, int Life), string> _gone = [];
    readonly List<(Qv_Jewel Piece, int Life)> _counted = [];

    public PieceCount() => EventSystem.Instance.RegisterEventHandle([EventNames.EVENT_JEWEL_COLLECT, EventNames.EVENT_JEWEL_ONDISABLE], Hear);

    public void Check()
    {
        var twice = _counted.GroupBy(life => life).Where(times => times.Count() > 1).Select(times => $"{_gone.GetValueOrDefault(times.Key)} counts {times.Count()} times");
        var never = _gone.Keys.Except(_counted).Select(life => $"{_gone[life]} does not count");
        Assert.True(!twice.Concat(never).Any(), string.Join('\n', twice.Concat(never)));
    }

    void Hear(string cmd, object? payload)
    {
        if (payload is not (object?[] and [Qv_Jewel piece, ..]))
            return;
        if (cmd == EventNames.EVENT_JEWEL_COLLECT)
            _counted.Add((piece, piece.TimesUsed));
        else if (piece.isdestroyed)
            _gone[(piece, piece.TimesUsed)] = $"{piece.color} {piece.GetJewelPowerUp()} {piece.column},{piece.row}";
    }
}
