namespace VoZurovaRevevo.Triple;

/// <content>Places for what obstacles throw.</content>
public sealed partial class QvMapData
{
    /// <summary>Draws jewels that may become ones of another colour, spread over the board, and marks them; there may be fewer than asked.</summary>
    public Qv_Jewel?[] GetRandomNonePowerUpJewelList2(int number, string outColor)
    {
        var candidates = new List<Qv_Jewel?>();
        for (var c = 0; c < col; c++)
            for (var r = 0; r < row; r++)
                if (QvMapDataDelegate.Instance.Level_GetTopBlockAtLocation(c, r) is null or { itemType: itemType.CHAIN }
                    && GetJewelInView(c, r) is { } jewel && jewel.CanBeTrophyTarget(outColor))
                    candidates.Add(jewel);

        var picked = new Qv_Jewel?[number];
        DrawSpread(candidates, picked);
        foreach (var jewel in picked)
            if (jewel is not null)
                jewel.IsEjecting = true;
        return picked;
    }

    /// <summary>Draws empty cells, spread over the board; false when there is none. Entries that no cell was found for stay as they are.</summary>
    public bool GetRandomEmptyCell(int number, QvVector2Int[] resultCell)
    {
        var hooks = QvMapDataDelegate.Instance;
        var candidates = new List<QvVector2Int>();
        for (var c = 0; c < col; c++)
            for (var r = 0; r < row; r++)
                if (hooks.IsCellEmpty(c, r) && !hooks.IsBeCover(c, r) && !GetTrophyRejectFlag(c, r))
                    candidates.Add(new QvVector2Int(c, r));

        DrawSpread(candidates, resultCell.AsSpan(0, number));
        return candidates.Count > 0;
    }

    /// <summary>Whether the cell is kept for a piece that an obstacle threw.</summary>
    public bool GetTrophyRejectFlag(int c, int r) => QvMapDataDelegate.Instance.GetLevelHander()?.GetTrophyRejectFlag(c, r) ?? false;

    /// <summary>Cuts the candidates into as many slices as there is room and draws one from each; takes all when they are few.</summary>
    static void DrawSpread<T>(List<T> candidates, Span<T> into)
    {
        if (candidates.Count < into.Length)
        {
            candidates.CopyTo(into);
            return;
        }

        var slice = candidates.Count / into.Length;
        for (var i = 0; i < into.Length; i++)
        {
            var end = i == into.Length - 1 ? candidates.Count : (i + 1) * slice;
            into[i] = candidates[World.Current.Random.Range(i * slice, end)];
        }
    }
}
