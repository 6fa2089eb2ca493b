namespace Zintaro.Tests;

/// <summary>What lies below the pieces, and the tank that brings sewage.</summary>
sealed class Grounds : Family
{
    const string IceOfBigPenguin = "108 | 107 at=1,0 | 107 at=0,1 | 107 at=1,1";

    // Takes: red match, orange match, line, bomb, missile, hammer, strike. Only a hit on the cell itself reaches its ground.
    public override IEnumerable<Specimen> Specimens =>
    [
        new("ice", "109", "108", "107") { Target = (TargetType.Ice, 1), Takes = "0 0 1 1 1 1 1" },
        new("penguin", "107 | 200", "109 | 200", $"{IceOfBigPenguin} | 201") { Target = (TargetType.Penguin, 1), Takes = "0 0 1+1 1+1 1+1 1+1 1+1" },
        new("sewage", "1770", "1770 | 1770 at=1,0 | 1770 at=0,1")
        {
            Target = (TargetType.sewage, 1),
            Takes = "0 0 1+1 1+1 1+1 1+1 1+1",
            Left = (_, c, r) => Sewage.GetSewageAtLocation(c, r) is null ? 0 : 1,
        },
        new("sewage tank", "198", "197", "196") { Target = (TargetType.sewage, 1), Takes = "1 1 1 1 1 1 3-8" },
        new("lawn", "202 | 202 at=1,0", "202 | 202 at=1,0 | 202 at=0,1 | 202 at=1,1")
        {
            Target = (TargetType.LeavesSpread, 12),
            Doing = _ => $"{Lawn.LeavesSpreadNum}",
        },
    ];

    static SewageHandle Sewage => SewageHandle.Instance;

    static LawnHandle Lawn => LawnHandle.Instance;

    public override int? Stock(TargetType target) => target switch
    {
        TargetType.Ice => Living<EleIce>().Count,
        TargetType.Penguin => Living<ElePenguin>().Count(penguin => !penguin.collected),
        _ => null,
    };

    public override IEnumerable<string> Faults(Level level) => [.. Cells(level), .. Counts(level), .. Penguins(level)];

    static IEnumerable<string> Cells(Level level)
    {
        var layers = Living<UnderGroundEle>().ToLookup(layer => (layer.column, layer.row));
        var puddles = Living<EleSewage>().ToLookup(sewage => (sewage.column, sewage.row));
        var lawns = Living<EleLeavesSpread>().ToLookup(lawn => (lawn.column, lawn.row));
        for (var c = 0; c < level.Columns; c++)
            for (var r = 0; r < level.Rows; r++)
            {
                if (layers[(c, r)].Count() + puddles[(c, r)].Count() + lawns[(c, r)].Count() > 1)
                    yield return $"{c},{r} has more than one layer below its piece";
                if (layers[(c, r)].FirstOrDefault() != QvMapData.Instance.GetUnderGroundAtLocation(c, r)
                    || puddles[(c, r)].FirstOrDefault() != Sewage.GetSewageAtLocation(c, r)
                    || lawns[(c, r)].Any() != Lawn.HasLawn(c, r))
                    yield return $"the ground of {c},{r} is not what its map says";
            }
    }

    static IEnumerable<string> Counts(Level level)
    {
        var (lawns, puddles, tanks) = (Living<EleLeavesSpread>().Count, Living<EleSewage>().Count, Living<EleSewageTank>().Count);
        if ((Lawn.LeavesSpreadNum, Sewage.sewageCount, Sewage.sewageTankCount) is var counted && counted != (lawns, puddles, tanks))
            yield return $"lawn, sewage and tanks are {(lawns, puddles, tanks)}, and counted as {counted}";
        if (level.GetLevelTargetInfo(TargetType.LeavesSpread) is { } grown && grown.currentNum != Math.Min(lawns, grown.targetNum))
            yield return $"{lawns} cells have lawn, and the target says {grown.currentNum}";
        if (level.GetLevelTargetInfo(TargetType.sewage) is { completed: false } left && left.currentNum != Math.Min(puddles + tanks, level.levData.levGirdsCount))
            yield return $"{puddles} cells have sewage and {tanks} a tank, and the target says {left.currentNum}";
    }

    static IEnumerable<string> Penguins(Level level) =>
        from penguin in Living<ElePenguin>()
        where level.IsLevelType(TargetType.Penguin) && penguin.collected == penguin.IsFrozen
        select $"the penguin of {penguin.column},{penguin.row} is {(penguin.collected ? "gone from under its ice" : "free and still there")}";
}
