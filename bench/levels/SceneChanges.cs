namespace Zintaro.Bench;

/// <summary>Goes to and fro between a level and the map, and counts what stays behind.</summary>
static class SceneChanges
{
    const int Changes = 200;

    public static bool LeaveNothing()
    {
        using var world = new World(new WorldOptions { ContentFolder = Budget.Content });
        GameScenes.Begin(world);
        world.Step();
        QvMapDataDelegate.Instance.GetHintLevelIdArrayHander = null;
        MoveAndLeave(world);
        // The first visit to the map opens windows that a player sees only once.
        Transition.LoadLevel(GameScenes.Play);
        MoveAndLeave(world);
        var first = Count(world, "one change");
        for (var i = 0; i < Changes; i += 2)
        {
            Transition.LoadLevel(GameScenes.Play);
            MoveAndLeave(world);
        }

        return Count(world, $"{Changes} more") == first;
    }

    /// <summary>Leaves while the pieces of a move still break and fall.</summary>
    static void MoveAndLeave(World world)
    {
        if (!world.RunUntil(static () => !Transition.IsUnderWay && GameManager.current?.IsLanded == true && QvMapData.Instance.isTurnOver))
            throw new InvalidOperationException("The level does not begin.");
        var move = GameManager.current!.level.GetHint();
        GameManager.current.SwipeJewels(move.jewels![0]!, move.jewels[1]!, glove: false);
        Transition.LoadLevel(GameScenes.Map);
        world.RunUntil(static () => !Transition.IsUnderWay);
        world.Run(3);
    }

    static (int Objects, int Handlers, int Tweens) Count(World world, string when)
    {
        var (objects, handlers, tweens) = (world.Scenes.ObjectCount, EventSystem.Instance.HandlerCount, world.Motion.Count);
        Console.WriteLine($"After {when}: {objects} objects, {handlers} handlers, {tweens} tweens, {GC.GetTotalMemory(forceFullCollection: true) >> 10} KB.");
        return (objects, handlers, tweens);
    }
}
