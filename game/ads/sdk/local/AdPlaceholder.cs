namespace Provane.Adrotator;

/// <summary>Stands in the place of an ad: it counts down, above everything, with the game's sound paused and all keys to itself.</summary>
public sealed partial class AdPlaceholder : Component
{
    public const int Seconds = 5;

    /// <summary>The second half of a double click on a video's button may land on "Cancel".</summary>
    const float DeafTime = 0.4f;

    int _shown;

    /// <summary>The placeholder that covers the game.</summary>
    public static AdPlaceholder? current => World.Current.Find<AdPlaceholder>().Alive();

    /// <summary>Seconds of game time until it has been watched.</summary>
    public float Left { get; set; } = Seconds;

    public bool IsWatched => Left <= 0;

    public bool IsCancelled { get; private set; }

    /// <summary>Opens one. Whoever does so destroys it when it is watched or cancelled.</summary>
    public static AdPlaceholder Open(bool hasReward)
    {
        var screen = AdCanvas.Create(nameof(AdPlaceholder), AdCanvas.Placeholder).Add<AdPlaceholder>();
        screen.Furnish(hasReward);
        return screen;
    }

    public void Cancel() => IsCancelled = !IsWatched;

    protected override void OnWake()
    {
        World.Set(this);
        World.Sounds.Paused = World.Input.AreKeysTaken = true;
    }

    protected override void OnStep()
    {
        if (World.Input.IsTakenPress(Key.Back))
            Cancel();
        if (!IsCancelled)
            Left -= Clock.Step;
        ShowTime();
    }

    protected override void OnDestroyed()
    {
        if (current is null)
            World.Sounds.Paused = World.Input.AreKeysTaken = false;
    }

    void PressCancel()
    {
        if (Left < Seconds - DeafTime)
            Cancel();
    }

    void ShowTime()
    {
        var whole = Math.Max(1, (int)MathF.Ceiling(Left));
        if (whole != _shown)
        {
            _number.Text = $"{_shown = whole}";
            _number.Object.GetOrAdd<ClipPlayer>().Play(Beat);
        }

        var share = Math.Clamp(Left / Seconds, 0, 1);
        _ring.To = share * _ring.Sections[^1].Along;
        _bead.LocalPosition = new Vector3(OnCircle(-share, RingRadius), 0);
        Dance(Seconds - Left);
    }

    /// <summary>The jewels circle, and a hop runs round them once a second.</summary>
    void Dance(float time)
    {
        const float turnsASecond = 0.07f, hop = 34, growth = 0.22f;
        for (var i = 0; i < _jewels.Length; i++)
        {
            var place = (float)i / _jewels.Length;
            var lift = MathF.Pow(MathF.Max(0, MathF.Sin(MathF.Tau * (time - place))), 3);
            _jewels[i].LocalPosition = new Vector3(OnCircle(place + turnsASecond * time, JewelRadius + hop * lift), 0);
            _jewels[i].LocalScale = new Vector2(1 + growth * lift);
        }
    }

    /// <param name="turns">Clockwise from the top.</param>
    static Vector2 OnCircle(float turns, float radius) => radius * new Vector2(MathF.Sin(MathF.Tau * turns), MathF.Cos(MathF.Tau * turns));
}
