namespace Zintaro.Tests;

/// <summary>Gives the player boosters, touches cells with the mouse, and tells what was spent.</summary>
sealed class BoosterHand
{
    const int Stock = 5;

    static readonly propsType[] Kinds = [propsType.hitOne, propsType.hitCross, propsType.glove, propsType.reset];

    readonly Play _play;

    public BoosterHand(Play play)
    {
        _play = play;
        play.World.RunUntil(() => !play.Loop.headerTargetIsShowing);
        Fill(Stock);
    }

    /// <summary>All boosters of a level.</summary>
    public static IReadOnlyList<string> Names { get; } = [.. typeof(BoosterNames).GetFields().Select(name => (string)name.GetRawConstantValue()!)];

    public List<propsType> Spent => [.. Kinds.SelectMany(kind => Enumerable.Repeat(kind, Stock - TripleGameData.Instance.GetProp(kind)!.count))];

    /// <summary>Gives the player as many of each.</summary>
    public static void Fill(int stock)
    {
        foreach (var kind in Kinds)
            TripleGameData.Instance.SetPropsCount(kind, stock);
    }

    /// <summary>Uses a booster, and waits until the board rests.</summary>
    public void Touch(string booster, int c, int r, Actions action)
    {
        Begin(booster, c, r, action);
        _play.World.Run(1);
        _play.Settle();
    }

    public void Begin(string booster, int c, int r, Actions action)
    {
        if (booster.Length > 0)
            Header.current!.ActivateBooster(booster);
        Gesture(c, r, action);
    }

    public void Gesture(int c, int r, Actions action)
    {
        var world = _play.World;
        var camera = world.Drawing.Camera;
        world.Input.MovePointer(camera.ToScreen(new(c, r)));
        world.Input.PressPointer();
        world.Step();
        world.Input.MovePointer(camera.ToScreen(action switch
        {
            Actions.Left => new(c - 1, r),
            Actions.Right => new(c + 1, r),
            Actions.Up => new(c, r + 1),
            Actions.Down => new(c, r - 1),
            _ => new(c, r),
        }));
        world.Input.ReleasePointer();
        world.Step();
    }
}
