using System.Collections.Immutable;

namespace VoZurovaRevevo.Triple;

/// <content>A shut bag from which a tail hangs, or an open one with a cat in it. Its pocket shows how many are left.</content>
public partial class EleCatBackpack
{
    const string ClosedIdle = "CatBackclose_idle", OpenIdle = "CatBackopen_idle", Opens = "CatBackopen", Closes = "CatBackclose", OpenLands = "CatBackopen_down";
    const string Fluff = "catBackpackBreak";

    /// <summary>Just in front of the jewels, so that all bags are drawn in one call.</summary>
    const int Order = 12;

    const int MostCatsShown = 3;

    static readonly Vector3 CatPivot = new(0, -0.078f, 0), TailPivot = new(0.344f, -0.367f, 0);

    static readonly ImmutableArray<string>
        ClosedStates = [ClosedIdle, "CatBackclose_hit", "CatBackclose_down", Closes],
        OpenStates = [OpenIdle, "CatBackopen_hit", OpenLands, Opens, "CatBackopen_left", "CatBackopen_right", "CatBackopen_duck"];

    static readonly StateTable States = BagStates();

    SpriteView? _count;

    [Template("game/level/element/catBackpack")]
    static void Furnish(SceneObject made)
    {
        var piece = FurnishBody<EleCatBackpack>(made);
        piece.JewelPic!.Enabled = false;
        var bag = new SceneObject("bag", piece.JewelPic.Object);
        var (closed, open) = (new SceneObject("closed", bag), new SceneObject("open", bag) { Active = false });
        Add(closed, "tail", 0).Object.LocalPosition = TailPivot;
        Add(closed, "shut", 1);
        Add(open, "back", 0);
        Add(open, "front", 2);
        piece.catBackpack = new SceneObject("inside", open);
        Add(piece.catBackpack, "cat", 1).Object.LocalPosition = CatPivot;
        Add(piece.catBackpack, "paws", 3);
        piece._count = Add(bag, "count_1", 3);

        piece.cat_fly = SceneObject.From(made.World.Templates.Find(EleCat.TemplateKey), made);
        piece.BreakEffects = SceneObject.From(made.World.Templates.Find(Fluff), made);
        piece.animator = made.Playing(States);
        made.Add<ThrowerMotion>();

        static SpriteView Add(SceneObject parent, string part, int front) => ObstacleOrder.AddPicture(parent, part, $"cat_bag_{part}", Order + front);
    }

    [Template(Fluff)]
    static void FurnishFluff(SceneObject made) => new Rubble("bit_leaf", "#FFF4EC", "#22BFC4") { Style = Rubble.Airy }.Break().Furnish(made);

    /// <summary>"open" keeps the picture true when a hit and a move come in the same step.</summary>
    static StateTable BagStates()
    {
        var table = new StateTable { { ClosedIdle, Closes, "beHit" }, { OpenIdle, "CatBackopen_hit", "beHit" } };
        foreach (var state in ClosedStates)
        {
            table.Add(state, Opens, "start open");
            table.Add(state, "CatBackclose_hit", "hitstart");
            table.Add(state, "CatBackclose_down", "down");
            table.Add(state, ClosedIdle);
        }

        table.Add(OpenIdle, "CatBackopen_left", "end actions=2");
        table.Add(OpenIdle, "CatBackopen_right", "end actions=3");
        table.Add(OpenIdle, "CatBackopen_duck", "end actions=4");
        foreach (var state in OpenStates)
        {
            table.Add(state, Closes, "start !open");
            table.Add(state, OpenIdle);
        }

        return table;
    }

    void ShowCount(int cats)
    {
        _count?.Enabled = cats > 0;
        _count?.Sprite = PictureNames.Find($"cat_bag_count_{Math.Clamp(cats, 1, MostCatsShown)}");
    }

    // Any clip may cut another short, so each begins by setting all that the others move; its own tracks follow and win.
    [Clips]
    static string Clips()
    {
        const string Bag = "body/JewelPic/bag", Inside = $"{Bag}/open/inside", Cat = $"{Inside}/cat";
        const string Still = $"  scale {Bag}: 0 1\n  turn {Bag}: 0 0\n  turn {Cat}: 0 0\n  scale {Cat}: 0 1\n  offset {Cat}: 0 0 0";
        const string Shut = $"{Still}\n  visible {Bag}/closed: 0 on\n  visible {Bag}/open: 0 off";
        const string Open = $"{Still}\n  visible {Bag}/closed: 0 off\n  visible {Bag}/open: 0 on";
        return $"""
            CatBackclose_idle
            {Shut}
              scale {Bag}: 0 1, 1.4 1.02 0.98, 2.8 1
              turn {Bag}/closed/tail: 0 0, 0.9 8, 1.9 -5, 2.8 0

            CatBackclose_hit
            {Shut}
              turn {Bag}: 0 0, 0.06 -8, 0.14 7, 0.22 -5, 0.3 3, 0.4 0

            CatBackclose_down
            {Shut}
              turn {Bag}/closed/tail: 0 0, 0.08 -18, 0.2 10, 0.32 0

            CatBackclose
            {Still}
              visible {Bag}/closed: 0 off, 0.14 on
              visible {Bag}/open:   0 on, 0.14 off
              scale {Cat}:  0 1, 0.14 0.85 0.6
              offset {Cat}: 0 0 0, 0.14 0 -0.2
              scale {Bag}:  0 1, 0.08 0.97 1.05, 0.17 1.12 0.84, 0.28 0.97 1.04, 0.38 1

            CatBackopen
            {Still}
              visible {Bag}/closed: 0 on, 0.08 off
              visible {Bag}/open:   0 off, 0.08 on
              visible {Inside}:     0 on
              scale {Cat}:  0 0.85 0.6, 0.08 0.85 0.6, 0.24 1.05 1.1, 0.38 1
              offset {Cat}: 0 0 -0.2, 0.08 0 -0.2, 0.24 0 0.04, 0.38 0 0
              scale {Bag}:  0 1, 0.07 1.1 0.86, 0.18 0.95 1.08, 0.38 1

            CatBackopen_idle
            {Open}
              scale {Cat}: 0 1, 1 1.015 1.03, 2 1
              call: 1.9 RandomActions

            CatBackopen_hit
            {Open}
              visible {Inside}: 0 off, 0.3 on
              scale {Bag}:  0 1, 0.06 1.12 0.86, 0.16 0.96 1.05, 0.28 1
              scale {Cat}:  0 0.85 0.6, 0.3 0.85 0.6, 0.45 1.05 1.1, 0.56 1
              offset {Cat}: 0 0 -0.2, 0.3 0 -0.2, 0.45 0 0.04, 0.56 0 0

            CatBackopen_down
            {Open}
              visible {Inside}: 0 on
              offset {Cat}: 0 0 0, 0.07 0 -0.09, 0.2 0 0.03, 0.3 0 0

            CatBackopen_left
            {Open}
              turn {Cat}: 0 0, 0.25 10, 0.8 10, 1.1 0

            CatBackopen_right
            {Open}
              turn {Cat}: 0 0, 0.25 -10, 0.8 -10, 1.1 0

            CatBackopen_duck
            {Open}
              offset {Cat}: 0 0 0, 0.25 0 -0.08, 0.7 0 -0.08, 0.85 0 0.03, 1 0 0
            """;
    }
}
