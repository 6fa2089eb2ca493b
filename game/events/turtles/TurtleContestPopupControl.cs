/// <summary>Tells the rules of the turtle race to a player who is in none, and lets them join.</summary>
public sealed class TurtleContestPopupControl : Component
{
    public const string Window = "turtleContestHelp";

    static readonly string[] _eventList = [EventNames.EVENT_DAILYTASK_CLOSETURTLEHELP];

    Popup _popup = null!;
    CountdownText _countdown = null!;
    bool _isAsking;

    public Label timeText => _countdown.Label;

    /// <summary>Runs when the window is gone.</summary>
    public Action? closeCallback { get; set; }

    /// <summary>Asks for a race. The server's answer opens it, and closes this window.</summary>
    public void TurtleButtonClick()
    {
        if (_isAsking || !MapScene.IsOnlineOrSaysSo())
            return;
        _isAsking = true;
        // A restart that was never answered would keep the window of this race closed.
        PrefsWrap.SetString(TurtleData.RebootKey, "");
        ServerEventProcess.SendTurtleContestRanking(Hear);
    }

    public void CloseManual()
    {
        TripleEngineData.instance.SendUserGuideInfoToWeb(GameEnum.GuideEvents.K26, isNextLevel: false);
        CloseTurtleHelp();
    }

    public void CloseTurtleHelp() => _popup.Close();

    protected override void OnWake() => EventSystem.Instance.RegisterEventHandle(_eventList, EventProcess);

    protected override void OnStart()
    {
        _countdown.UntilEndOf(GameEnum.switchType.turtleRace);
        // The icon comes back with the next race, and with its time.
        _countdown.Ticked += left =>
        {
            if (left == 0)
                CloseTurtleHelp();
        };
    }

    protected override void OnDestroyed()
    {
        EventSystem.Instance.UnRegistEventHandle(_eventList, EventProcess);
        closeCallback?.Invoke();
    }

    [Template(Window)]
    static void Furnish(SceneObject made)
    {
        var window = new WindowLayout(made);
        var rules = new TurtleContestPopupControl { _popup = window.Popup };
        window.Popup.replaceClose = rules.CloseManual;
        window.Title("IDS_EVENT_TURTLE_RACE");
        var head = window.Head("header_turtle_race");
        foreach (var (colour, x, y) in (ReadOnlySpan<(string, float, float)>)[("pink", -280, -46), ("green", -70, -34), ("blue", 170, -52)])
            EventScreen.Picture(head.Object, $"turtle_runner_{colour}", x, y);
        rules._countdown = head.At(Anchor.TopLeft, new Vector2(22, -20)).Timer(TimeForm.Days);
        var goal = string.Format(Localization.Get("IDS_TURTLE_HELP_GOAL"), TurtleData.RaceLength);
        EventScreen.Rules(
            window, ("turtle_runner_blue", "IDS_TURTLE_HELP_STEP"), ("medal_1", goal),
            ("chest_gold", "IDS_TURTLE_HELP_PRIZE"));
        window.Button("IDS_TURTLE_JOIN", rules.TurtleButtonClick);
        window.CloseButton(rules.CloseManual);
        made.Add(rules);
    }

    void Hear(bool isIn)
    {
        _isAsking = false;
        if (!isIn && !IsDestroyed)
            MapScene.SayOffline();
    }

    void EventProcess(string cmd, object? p) => CloseTurtleHelp();
}
