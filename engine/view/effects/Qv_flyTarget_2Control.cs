namespace VoZurovaRevevo.Triple;

/// <summary>A collected piece that rises from the board and flies to the header.</summary>
public sealed class Qv_flyTarget_2Control : Component
{
    /// <summary>How far it comes in front of what lies around it.</summary>
    const int Rise = 200;

    const string PlayStart = "Start";

    /// <summary>Moves the piece itself.</summary>
    public StatePlayer? Ani { get; set; }

    /// <summary>Moves it as it is collected.</summary>
    public StatePlayer? PlayAni { get; set; }

    public string PlayAniName { get; set; } = "";

    /// <summary>The kind of the piece.</summary>
    public string FlyTarget { get; set; } = "";

    /// <summary>What comes in front; everything when there is none.</summary>
    public SpriteView? GemPic { get; set; }

    /// <summary>The length of a clip; 0 when there is none.</summary>
    public static float GetClipLength(StatePlayer? animator, string clip) => animator?.Length(clip) ?? 0;

    /// <summary>Collects a gem after some time.</summary>
    public void GemAni(float _time)
    {
        if (PlayAni is not { } player)
            return;
        After(_time, () => player.Play(PlayAniName + PlayStart));
        if (GemPic is { } picture)
            picture.Order += Rise;
        else
            foreach (var view in Object.GetAllBelow<SpriteView>(alsoSleeping: true))
                view.Order += Rise;
    }

    public void PenguinAni()
    {
        if (PlayAni is not { } player || FlyTarget != "Penguin")
            return;
        EventSystem.Instance.PushSynchronizationEvent(EventNames.DELAY_NOMOVECHECK_THING_HAPPEN, 1);
        player.Play(PlayAniName + PlayStart);
    }

    protected override void OnEnabled()
    {
        Ani?.Play(FlyTarget switch { "Snake" => "SnakeStart", "BirdCage" => "bird1", _ => "flyTarget_7" });
        if (FlyTarget == "HardRock")
            Get<ClipPlayer>()?.Play("HardRockstart");
    }

    [Clips]
    static string Clips() => """
        SnakeStart
          scale: 0 1, 0.12 1.25 1.1, 0.24 0.95 1.08, 0.4 1.1

        bird1
          scale: 0 1, 0.1 0.9, 0.25 1.25, 0.4 1.15
          turn:  0 0, 0.1 8, 0.25 -10, 0.4 0

        flyTarget_7
          scale: 0 1, 0.08 0.92, 0.22 1.28, 0.36 1.15

        HardRockstart
          scale: 0 1, 0.08 0.9, 0.2 1.2, 0.35 1.1
          turn:  0 0, 0.06 -4, 0.12 4, 0.2 -3, 0.35 0
        """;
}
