namespace VoZurovaRevevo.Triple;

/// <summary>The home of the squirrel. It flies to the header, which destroys it, and the squirrel stays in its cell.</summary>
public sealed class EleDogEnd : MoverHome
{
    const string Flyer = "DogEndfly", Shower = "squirrelHomeEff";

    public void Complete() => StartRoutine(ProcessComplete(() =>
        Events.PushSynchronizationEvent(EventNames.UPDATE_TARGET_NUMBER_BYOBJECT, new FlightToTarget(Object, ObstacleName: nameof(TargetType.DogEnd)))));

    public override void AddEffect()
    {
        Events.PlaySound("SquirrelEndSound");
        spriteRenderer?.Object.Active = false;
        Rubble.Show(Shower, Position);
        if (Object.Child(Flyer) is not { } flyer)
            return;
        flyer.Active = true;
        flyer.Get<ClipPlayer>()?.Play("HardRockstart");
    }

    [Template("game/level/element/squirrelHome")]
    static void Furnish(SceneObject made)
    {
        var flyer = ObstacleOrder.AddPicture(made, Flyer, "squirrel_home", MoverLook.MoverOrder + 1).Object;
        flyer.Add<ClipPlayer>(player => player.Family = Flyer);
        flyer.Active = false;
        MoverLook.FurnishHome<EleDogEnd>(made, "squirrel_home");
    }

    [Template(Shower)]
    static void FurnishShower(SceneObject made) => new Rubble("acorn_token", "#FFFFFF", "#FFE0C0").Hit(side: 2).Furnish(made);

    [Clips]
    static string Clips() => """
        DogEndfly/HardRockstart
          scale: 0 1, 0.08 1.2 0.86, 0.22 0.98 1.25, 0.36 1.16 1.06, 0.5 1.1
          turn:  0 0, 0.15 -9, 0.32 7, 0.5 0
        """;
}
