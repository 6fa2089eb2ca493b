namespace VoZurovaRevevo.Triple;

/// <summary>Finds cells on the jump lines of a level, and flies things to their target.</summary>
public static class JumpLineUtil
{
    public const int LINE_COUNT = 4;

    /// <summary>The part of a flight after which its arc is highest.</summary>
    const float TopOfBow = 0.4f;

    const float BowHeight = 1;
    const float FlightPerTime = 1.6f;
    const float ChasePerTime = 1.8f;
    const float ChaseBegins = 0.4f;
    const float ChaseSpeed = 7;
    const float Caught = 0.5f;

    public static readonly IReadOnlyList<(int col, int row)> NEIGHBOR = [(-1, 0), (1, 0), (0, -1), (0, 1)];

    /// <summary>For each jump line the place of the cell on it, or -1.</summary>
    public static int[] GetLineIndex(int col, int row, N_LevelConfig levelConfig)
    {
        var places = new int[LINE_COUNT];
        for (var line = 0; line < LINE_COUNT; line++)
            places[line] = levelConfig.jumpLineDict.TryGetValue(line, out var cells) ? cells.IndexOf(Utils.Coordinate2Int(col, row)) : -1;
        return places;
    }

    /// <summary>Whether a cell may follow the last one of a jump line: it must touch it, and not lead back.</summary>
    public static bool CanEditor(int col, int row, N_LevelConfig levConfig, int lineIndex)
    {
        if (!levConfig.jumpLineDict.TryGetValue(lineIndex, out var cells) || cells.Count == 0)
            return true;
        var last = Utils.Int2Coordinate(cells[^1]);
        return NEIGHBOR.Contains((col - last.col, row - last.row)) && (cells.Count < 2 || cells[^2] != Utils.Coordinate2Int(col, row));
    }

    /// <summary>Flies a thing in an arc to a place below its parent, and lets it sleep there.</summary>
    public static IEnumerator<Wait> MoveGoToTarget(SceneObject? go, Vector2 targetPos, float useTime, Action? completeCallBack, Vector2 targetScale)
    {
        if (go is not { IsActive: true })
            yield break;

        var (x, y) = Bow(go, targetPos, useTime);
        var width = new Curve((0, go.LocalScale.X), (useTime, targetScale.X));
        var height = new Curve((0, go.LocalScale.Y), (useTime, targetScale.Y));
        go.Get<Qv_SceneObject2DShadow>()?.ShadowCloseToObject_Countdown(FlightPerTime * useTime, 0.15f);

        var clock = go.World.Clock;
        var start = clock.Now;
        for (var time = 0f; time < useTime;)
        {
            time = (float)(clock.Now - start) / FlightPerTime;
            go.LocalPosition = new Vector3(x.At(time), y.At(time), 0);
            go.LocalScale = new Vector2(width.At(time), height.At(time));
            yield return Wait.Frame;
        }

        go.Active = false;
        completeCallBack?.Invoke();
    }

    /// <summary>Flies one thing to another, and after it if it moves. When the other is caught, or gone, the flying one is destroyed before the callback.</summary>
    public static IEnumerator<Wait> MoveGoToTarget(SceneObject go, SceneObject targetGo, float useTime, Action? completeCallBack)
    {
        var (x, y) = Bow(go, new Vector2(targetGo.Position.X, targetGo.Position.Y), useTime);
        var clock = go.World.Clock;
        var start = clock.Now;
        float time;
        do
        {
            time = (float)(clock.Now - start) / ChasePerTime;
            go.LocalPosition = new Vector3(x.At(time), y.At(time), 0);
            yield return Wait.FixedStep;
        }
        while (time < ChaseBegins);

        while (!targetGo.IsDestroyed && Vector3.Distance(go.Position, targetGo.Position) is var distance and > Caught)
        {
            go.Position = Vector3.Lerp(go.Position, targetGo.Position, Math.Min(1, ChaseSpeed * Clock.StepTime / distance));
            yield return Wait.FixedStep;
        }

        if (completeCallBack is not null || targetGo.IsDestroyed)
            SceneObjectWrap.Destroy(go);
        completeCallBack?.Invoke();
    }

    static (Curve x, Curve y) Bow(SceneObject go, Vector2 target, float useTime)
    {
        var from = go.LocalPosition;
        return (new Curve((0, from.X), (TopOfBow * useTime, from.X + BowHeight), (useTime, target.X)),
            new Curve((0, from.Y), (TopOfBow * useTime, from.Y + BowHeight), (useTime, target.Y)));
    }
}
