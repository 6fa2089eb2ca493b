/// <summary>The snail of the race with its balloons. All that it does follows from the values of its states.</summary>
public sealed class SnailControl : Component, IHearClips
{
    public const string _BALLOON_CHANGE_KEY = "BalloonChange", _ON_GROUND_KEY = "OnGound";
    public const string _MOVE_SPPED_KEY = "MoveSpeed", _BALLOON_COUNT_KEY = "BalloonCount";

    /// <summary>The object's position is among the balloons, this far above the snail's foot.</summary>
    public const float FootBelow = 320;

    const string ClickKey = "BeClick";

    static readonly StateTable States = new()
    {
        { "Float3", "Lose3", "BalloonChange<0" }, { "Float2", "Lose2", "BalloonChange<0" }, { "Float1", "Lose1", "BalloonChange<0" },
        { "Float1", "Gain2", "BalloonChange>0" }, { "Float2", "Gain3", "BalloonChange>0" },
        { "Lose3", "Float2" }, { "Lose2", "Float1" }, { "Gain2", "Float2" }, { "Gain3", "Float3" },
        { "Lose1", "Drop" }, { "Drop", "Refill", "BalloonChange=3" }, { "Refill", "Rest" },
        { "Float3", "Climb", "MoveSpeed>0" }, { "Rest", "Climb", "MoveSpeed>0" },
        { "Climb", "Rest", "MoveSpeed=0 OnGound" }, { "Climb", "Float3", "MoveSpeed=0" }, { "Float3", "Rest", "OnGound" },
        { "Rest", "Giggle", ClickKey }, { "Float1", "Giggle", ClickKey },
        { "Float2", "Giggle", ClickKey }, { "Float3", "Giggle", ClickKey },
        { "Giggle", "Float1", "end BalloonCount=1" }, { "Giggle", "Float2", "end BalloonCount=2" }, { "Giggle", "Float3" },
    };

    /// <summary>In the order in which they are gained: the picture, and the degrees by which it leans.</summary>
    static readonly (string Picture, float Lean)[] Balloons =
        [("snail_balloon_red", 0), ("snail_balloon_yellow", 30), ("snail_balloon_blue", -30)];

    public StatePlayer animator { get; private set; } = null!;
    public bool canBeClick { get; set; }

    public static SnailControl On(SceneObject made)
    {
        var snail = new SnailControl();
        var figure = RewardScreen.Place(made, "figure", new Vector2(0, -FootBelow));
        foreach (var (i, (picture, lean)) in Balloons.Index().Reverse())
        {
            var knot = RewardScreen.Place(figure, $"knot{i + 1}", new Vector2(-40, 226));
            knot.LocalRotation = lean;
            var swaying = new SceneObject("sway", new SceneObject("balloon", knot));
            swaying.Add<ClipPlayer>().Play("snailRider/Sway", i / 3f);
            EventScreen.Picture(swaying, picture, 0, 150).KeepsClicks = false;
            EventScreen.Picture(knot, "balloon_burst", 0, 210).KeepsClicks = false;
        }

        EventScreen.Picture(figure, "snail_rider", 0, 120).Object.Add<Button>().Clicked += snail.Tickle;

        snail.animator = made.Playing(States, "snailRider");
        foreach (var (state, count) in (ReadOnlySpan<(string, int)>)[("Gain2", 2), ("Gain3", 3), ("Lose3", 2), ("Lose2", 1)])
            new SnailBalloonStateMachine(count).Watch(snail.animator, state);
        new SnailBalloonStateMachine(countAfterAppear: 0, speed: -1).Watch(snail.animator, "Lose1");
        new SnailBalloonStateMachine(SnailRacingData.FullBunch, isDrop: true).Watch(snail.animator, "Refill");
        made.Add(snail);
        return snail;
    }

    public void Init(int ballooncount, bool onGround)
    {
        animator.SetInteger(_BALLOON_COUNT_KEY, ballooncount);
        SetOnGround(onGround);
        SetBalloonChanged(0);
        animator.Play($"Float{ballooncount}");
    }

    public void SetBalloonChanged(int change) => animator.SetInteger(_BALLOON_CHANGE_KEY, change);

    public void SetMoveSpeed(int speed) => animator.SetInteger(_MOVE_SPPED_KEY, speed);

    public void SetOnGround(bool onGround) => animator.SetBool(_ON_GROUND_KEY, onGround);

    void IHearClips.OnClipCall(string name, string argument) => EventSystem.Instance.PlaySound(argument);

    void Tickle()
    {
        if (canBeClick)
            animator.SetTrigger(ClickKey);
    }

    /// <summary>A change begins late, when the window has faded in.</summary>
    [Clips]
    static string Clips() => $"""
        snailRider/Sway loops
          turn: 0 0, 0.75 4, 2.25 -4, 3 0
        {Float(1)}
        {Float(2)}
        {Float(3)}
        {Gain(2)}
        {Gain(3)}
        {Lose(3)}
        {Lose(2)}
        {Lose(1)}
        snailRider/Rest loops
          offset figure: 0 0 0
          turn figure:   0 0
          scale figure:  0 1, 1 1.015 0.985, 2 1
        snailRider/Climb loops
          offset figure: 0 0 0
          turn figure:   0 0, 0.375 3, 1.125 -3, 1.5 0
          scale figure:  0 1, 0.75 0.97 1.04, 1.5 1
        snailRider/Drop loops
          turn figure:   0 0, 0.12 10, 0.37 -10, 0.5 0
        snailRider/Refill
          turn figure:   0 0
          scale figure:  0 1, 0.08 1.25 0.72, 0.24 0.95 1.06, 0.4 1
          scale figure/knot1/balloon: 0 0, 0.4 0, 0.62 1.12, 0.75 1
          scale figure/knot2/balloon: 0 0, 0.55 0, 0.77 1.12, 0.9 1
          scale figure/knot3/balloon: 0 0, 0.7 0, 0.92 1.12, 1.05 1
          call:          0.02 Sound chestJump, 0.45 Sound StarSound2_0, 0.6 Sound StarSound2_1, 0.75 Sound StarSound2_2
        snailRider/Giggle
          scale figure:  0 1, 0.1 1.08 0.92, 0.25 0.95 1.06, 0.4 1.03 0.98, 0.55 1
          turn figure:   0 0, 0.15 5, 0.35 -4, 0.55 0
          call:          0.02 Sound chestJump
        """;

    static string Float(int count) => $"""
        snailRider/Float{count} loops
          offset figure: 0 0 0, 0.7 0 10, 2.1 0 -10, 2.8 0 0
          turn figure:   0 0
          scale figure:  0 1
        {string.Join('\n', Enumerable.Range(1, Balloons.Length).Select(i => Still(i, isHeld: i <= count)))}
        """;

    static string Still(int balloon, bool isHeld) => $"""
          scale figure/knot{balloon}/balloon: 0 {(isHeld ? 1 : 0)}
          alpha figure/knot{balloon}/balloon_burst: 0 0
        """;

    static string Gain(int balloon) => $"""
        snailRider/Gain{balloon}
          scale figure/knot{balloon}/balloon: 0 0, 0.5 0, 0.85 1.15, 1 0.96, 1.15 1
          offset figure: 0 0 0, 0.6 0 0, 0.9 0 22, 1.2 0 0
          call: 0.55 Sound StarSound2_{balloon - 1}
        """;

    static string Lose(int balloon) => $"""
        snailRider/Lose{balloon}
          scale figure/knot{balloon}/balloon: steady 0 1, 0.5 1, 0.78 1.18, 0.8 0
          scale figure/knot{balloon}/balloon_burst: steady 0 0.5, 0.78 0.5, 0.88 1.05, 1.1 1.25
          alpha figure/knot{balloon}/balloon_burst: steady 0 0, 0.78 0, 0.8 1, 0.92 1, 1.1 0
          offset figure: 0 0 0, 0.8 0 0, 0.95 0 -30, 1.2 0 0
          call: 0.78 Sound RandomJewHitSound
        """;
}
