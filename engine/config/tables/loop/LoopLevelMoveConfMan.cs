using ZintaroEngine;

namespace VoZurovaRevevo.Triple;

/// <summary>Knows how many moves a level has outside the campaign.</summary>
public sealed class LoopLevelMoveConfMan : ConfMan<LoopLevelMoveFlatBuf>
{
    const int Unknown = -1;

    readonly Dictionary<int, LoopLevelMoveInfo> _infoDict = [];

    /// <summary>The moves, or -1 for a level that is not listed. Unlike the score, an unknown difficulty counts as hard.</summary>
    public int GetMoves(int levelId, int difficulty)
    {
        if (!_infoDict.TryGetValue(levelId, out var moves))
            return Unknown;
        return (GameEnum.levelDifficulty)difficulty switch
        {
            GameEnum.levelDifficulty.easy => moves.easyMove,
            GameEnum.levelDifficulty.normal => moves.normalMove,
            _ => moves.hardMove,
        };
    }

    protected override void Clear() => _infoDict.Clear();

    protected override void Add(LoopLevelMoveFlatBuf row, int index) =>
        _infoDict.Add(row.LevelId, new LoopLevelMoveInfo(row.EasyMoves, row.NormalMoves, row.HardMoves));
}
