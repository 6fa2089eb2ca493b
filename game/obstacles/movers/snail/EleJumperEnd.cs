namespace VoZurovaRevevo.Triple;

/// <summary>A snail's home. It takes any snail, and goes with it.</summary>
public sealed class EleJumperEnd : MoverHome
{
    const string Puff = "snailHomeEff";

    /// <summary>Whether a snail has come.</summary>
    public bool IsTaken { get; private set; }

    public void Complete(EleJumper jumper)
    {
        IsTaken = true;
        StartRoutine(ProcessComplete(() =>
        {
            Events.PushSynchronizationEvent(EventNames.UPDATE_TARGET_NUMBER_BYOBJECT, new FlightToTarget(Object, ObstacleName: nameof(TargetType.Jumper)));
            Rubble.Show(Puff, Position);
            Destory();
            jumper.Complete();
        }));
    }

    public override void AddEffect() => Get<ClipPlayer>()?.Play("SnailHome_welcome");

    public override void Destory()
    {
        Events.PushSynchronizationEvent(EventNames.EVENT_JUMPEND_COMPLETE, column, row);
        base.Destory();
    }

    [Template("game/level/element/snailHome")]
    static void Furnish(SceneObject made) => MoverLook.FurnishHome<EleJumperEnd>(made, "snail_home");

    [Template(Puff)]
    static void FurnishPuff(SceneObject made) => new Rubble("drop", "#FFF6DC", "#3CC8C0") { Style = Rubble.Airy }.Break().Furnish(made);

    [Clips]
    static string Clips() => """
        SnailHome_welcome
          scale body:      0 1, 0.2 1, 0.28 1.18 0.86, 0.38 0.94 1.14, 0.5 1.1
          offset body/top: 0 0 0, 0.26 0 0, 0.38 0 0.16, 0.5 0 0.03
        """;
}
