namespace ZintaroTools;

/// <summary>One swap of a script.</summary>
/// <param name="delayTime">The seconds to wait before it.</param>
public sealed record AutoOpertaionInfo(
    int fromCol, int fromRow, int toCol, int toRow, float delayTime = 0, AutoOpertaionType operationType = AutoOpertaionType.move);
