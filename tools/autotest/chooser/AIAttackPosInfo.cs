namespace Qv_Game.Triple.AI;

/// <summary>A cell that is worth a hit. If it names colours, only matches of those count.</summary>
public readonly record struct AIAttackPosInfo(QvVector2Int pos, List<jewelColor>? colorlist = null);
