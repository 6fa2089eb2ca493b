namespace Zintaro.Tests;

sealed class Throwers : Family
{
    const int EggsOfNest = 4;

    // Takes: red match, orange match, line, bomb, missile, hammer, strike. A strike fills a jar, which has burst and is empty again when the table looks.
    public override IEnumerable<Specimen> Specimens =>
    [
        new("magic jar", "240", "241", "242", "243", "244", "245") { Takes = "1 1 1 1 1 1 0", Left = Room(itemType.HITJEWELCREATER), Worn = [1, 2] },
        new("pufferfish", "246") { Target = (TargetType.Bubble, 4), Takes = "1 1 1 1 1 1 0", Left = Room(itemType.PUFFER), Worn = [1, 2] },
        // On the sheet every second hit falls into its cool-down.
        new("shark", "247 SHARK_L=0", "247 SHARK_L=2") { Target = (TargetType.lilipad, 4), Takes = "1 1 1 1 1 1 0", Left = Room(itemType.SHARK), Worn = [1, 3, 5] },
        new("nest", "290") { Target = (TargetType.Dragon, EggsOfNest), Takes = "1 1 1 1 1 1 1", Worn = [1, 2] },
    ];

    /// <summary>What has come into the game since it began is no gain, so it is taken off.</summary>
    public override int? Stock(TargetType target) => target switch
    {
        TargetType.lilipad => Pieces(piece => piece.IsLilipad) - ItemStatistics.GetCountInGame(itemType.LILIPAD, 0),
        TargetType.Dragon => Pieces(piece => piece.IsFruit) - ItemStatistics.GetCountInGame(itemType.DRAGON, 0) + EggsOfNest * Living<EleNest>().Count,
        _ => null,
    };

    public override IEnumerable<string> Faults(Level level)
    {
        foreach (var jar in Living<EleTrophy>().Where(jar => jar is not EleTrophyShark && (jar.WaitEjectJewel || jar.curhitLevel >= jar.hitLevel)))
            yield return $"{jar} is still bursting";
        foreach (var shark in Living<EleTrophyShark>().Where(shark => shark.WaitEjectJewel && !ItemStatistics.IsLilipadEnough()))
            yield return $"{shark} sleeps, and lily pads are missing";
        if (ItemStatistics.GetCountInCache(itemType.LILIPAD, 0) != 0)
            yield return "a lily pad counts as in the air";
    }

    static int Pieces(Func<Qv_Jewel, bool> isOfKind) => Living<Qv_Jewel>().Count(piece => !piece.isdestroyed && isOfKind(piece));

    static Func<Level, int, int, int> Room(itemType type) =>
        (level, c, r) => level.GetMiddleBlockAtLocation(c, r) is EleTrophy jar && jar.itemType == type ? jar.hitLevel - jar.curhitLevel : 0;
}
