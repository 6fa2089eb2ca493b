namespace VoZurovaRevevo.Triple;

/// <summary>A shot of a dye. It hangs, flies in an arc to a piece and spreads there; the dye waits for all that, seen or not.</summary>
public sealed class DyeEffectMove : Component
{
    public const string Key = "dyeEffectPrefab";

    /// <summary>Seconds between two shots of one dye.</summary>
    public const float dyeShootInterval = 0.05f;

    const float dyeShootWaitTime = 0.4f, ShortestFlight = 0.2f, SpreadTime = 0.3f;

    /// <summary>Cells a second.</summary>
    const float speedX = 12;

    /// <summary>Flies to a place; over when the colour has spread there.</summary>
    public IEnumerator<Wait> FlyTo(Vector3 targetPos, string color)
    {
        ChangeColor(color);
        yield return Wait.Seconds(dyeShootWaitTime);
        var start = Position;
        var way = targetPos - start;
        var time = Calc(way);
        for (var flown = Clock.Step; flown < time; flown += Clock.Step)
        {
            var next = start + new Vector3(way.X * flown / time, way.Y * Climb(flown / time, isUp: way.Y > 0), 0);
            Object.LocalRotation = MathF.Atan2(next.Y - Position.Y, next.X - Position.X) * (180 / MathF.PI);
            Position = next;
            yield return Wait.FixedStep;
        }

        Position = targetPos with { Z = start.Z };
        yield return Wait.Run(OnComplete(color));
    }

    public void ChangeColor(string colorName) => Get<QvChangeSpriteColor>()?.ChagnePic(colorName);

    /// <summary>The seconds that the shot needs for a way.</summary>
    static float Calc(Vector3 way) => Math.Max(ShortestFlight, Math.Abs(way.X) / speedX);

    /// <summary>The shot has arrived and spreads.</summary>
    IEnumerator<Wait> OnComplete(string color)
    {
        Object.Active = false;
        QvGameEffect.Show("dyeHitEffect", Position.X, Position.Y, color: color);
        yield return Wait.Seconds(SpreadTime);
    }

    /// <summary>How much of the height is done: the shot is thrown up to what lies above it, and falls onto what lies below.</summary>
    static float Climb(float part, bool isUp) => isUp ? part * (2 - part) : part * part;

    [Template(Key)]
    static void Furnish(SceneObject made)
    {
        Dyes.Shot.FurnishParts(made);
        made.Add<DyeEffectMove>();
    }
}
