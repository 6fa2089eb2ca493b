namespace Zintaro.Tests;

sealed class Crates : Family
{
    const int PartsOfBoulder = 4;

    // Takes: red match, orange match, line, bomb, missile, hammer, strike. A bomb hits cell by cell, and so also what a boulder has just left.
    public override IEnumerable<Specimen> Specimens =>
    [
        new("crate", "143", "142", "141", "140") { Target = (TargetType.Crate, 1), Takes = "1 1 1 1 1 1 4+1" },
        new("colour crate", "170", "171", "172", "173", "174", "175") { Target = (TargetType.ColorCrate, 1), Takes = "1+1 0 1+1 1+1 1+1 1+1 1+1" },
        new("skull", "191", "190") { Target = (TargetType.Skull, 1), Takes = "1 1 1 1 1 1 2+1" },
        new("stone", "112", "111", "110") { Target = (TargetType.SoftRock, 1), Takes = "1 1 1 1 1 1 3+1" },
        new("hard rock", "114", "113") { Target = (TargetType.HardRock, 1), Takes = "1 1 1 1 1 1 2+1" },
        new("boulder", "115") { Target = (TargetType.SoftRock, PartsOfBoulder), Takes = "1 1 1 2+1 1 1 2", Worn = [1] },
        new("big hard rock", "117") { Target = (TargetType.HardRock, PartsOfBoulder), Takes = "1 1 1 1+2 1 1 1" },
        new("slime", "121") { Target = (TargetType.HairBall, 1), Takes = "1 1 1 1 1 0 2+1", Worn = [1] },
        new("bird cage", "158", "157", "156") { Target = (TargetType.BirdCage, 1), Takes = "1 1 1 1 1 1 3+1" },
        new("gift box", "119") { Target = (TargetType.GiftBox, 1), Takes = "1+1 1+1 1+1 1+1 1+1 0 1+1" },
        new("crown", "101") { Takes = "1 1 1 1 1 0 1" },
        new("pearl", "102") { Takes = "1 1 1 1 1 0 1" },
        new("magic box", "120") { Takes = "1 1 1 1 1 0 1" },
        new("cloud", "145", "144") { Target = (TargetType.Leaves, 1), Takes = "1 1 1 1 1 1 2+1" },
        new("leaves", "151", "150") { Target = (TargetType.Leaves, 1), Takes = "1 1 1 1 1 1 2+1" },
        new("chain", "153", "152", "152 CHAIN_R=1") { Takes = "0 0 1 1 1 1 2" },
        new("cirrus", "155 | 141?", "154 | 110?") { Takes = "1 1 1 1 1 1 1", Left = Layers },
    ];

    public override int? Stock(TargetType target) => Specimens.Any(kind => kind.Target?.Type == target) ? Living<EleCrate>().Sum(crate => Gives(crate, target)) : null;

    public override IEnumerable<string> Faults(Level level) =>
        from layer in Living<EleCrate>()
        let host = layer.Parent?.Get<Block>()
        where host is not null && (layer.column, layer.row) != (host.column, host.row)
        select $"the layer on {host.column},{host.row} takes itself to be in {layer.column},{layer.row}";

    static int Gives(EleCrate crate, TargetType target) => (crate.itemType, target) switch
    {
        (itemType.BIG_WALL, TargetType.SoftRock) or (itemType.BIG_MINE, TargetType.HardRock) => PartsOfBoulder,
        _ => crate.obstacleCollect?.ObstacleName == target.ToString() ? 1 : 0,
    };

    static int Layers(Level level, int c, int r) => (level.GetMiddleBlockAtLocation(c, r).Alive() as EleCrate)?.Layer is { } layer ? layer.Layer is null ? 1 : 2 : 0;
}
