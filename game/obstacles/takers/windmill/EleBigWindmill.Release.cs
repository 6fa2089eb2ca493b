namespace VoZurovaRevevo.Triple;

/// <content>With all batteries full it spins up, bursts, and sends its rings over the board.</content>
public sealed partial class EleBigWindmill
{
    /// <summary>In seconds: until the batteries flare; between the burst and the first ring.</summary>
    const float SpinUpTime = 0.6f, BurstTime = 0.05f;

    const int Jolts = 20;

    /// <summary>Ring 1 is its own cells.</summary>
    const int FirstRing = 2;

    /// <summary>What is hidden when it bursts.</summary>
    public SceneObject? rootGo { get; set; }

    /// <inheritdoc cref="rootGo"/>
    public SceneObject? upBatteryGo { get; set; }

    /// <inheritdoc cref="rootGo"/>
    public SceneObject? downBatteryGo { get; set; }

    static float Tunable(string key) => Engine.Instance.engineConfig.Get(key);

    /// <summary>Its rings are drawn in the rows of the board, and a map is hit from the lowest row that is shown.</summary>
    static int[,] FromRow(int bottom, int[,] rings)
    {
        var map = new int[rings.GetLength(0), rings.GetLength(1)];
        for (var c = 0; c < rings.GetLength(0); c++)
            for (var r = bottom; r < rings.GetLength(1); r++)
                map[c, r - bottom] = rings[c, r];
        return map;
    }

    IEnumerator<Wait> ProcessComplete()
    {
        using var hold = Turn.Hold("big windmill");
        effAni?.SetBool("complete", true);
        yield return Wait.Seconds(SpinUpTime);

        BatteryPlayCompleteAni();
        Events.PlaySolo("BigWindmillDieSound");
        do
            yield return Wait.Frame;
        while (effAni is { Progress: < 1 });

        Burst();
        yield return Wait.Seconds(BurstTime);

        if (Parent is null)
            FreeCells();
        yield return Wait.Run(HitRings());
        Events.PushEvent(EventNames.PROCESS_MATCH);
        Object.Destroy();
    }

    void BatteryPlayCompleteAni()
    {
        foreach (var slot in _slots)
            slot.ani?.Play("BigWind_boom");
    }

    void Burst()
    {
        Events.PushEvent(EventNames.EVENT_SHAKE_BY_TWEENEFFECT, Tunable(Tunables.battery_shake_time), Jolts, false);
        foreach (var part in (SceneObject?[])[rootGo, upBatteryGo, downBatteryGo])
            part?.Active = false;
        if (BreakEffect is { } effect)
            Release(effect);
    }

    IEnumerator<Wait> HitRings()
    {
        using var hold = Turn.Hold("rings of a big windmill", Holding.Pieces);
        var board = QvMapData.Instance;
        QvVector2Int[] own = [.. GameDefine.BIGWINDMILL_BLOCK_COORDS.Select(cell => new QvVector2Int(column + cell.Dx, row + cell.Dy))];
        var outermost = QvMapData.CreateCenterToSides(own, out var rings);
        var map = FromRow(board.bottom, rings);
        var effect = board.TakeNewEffectNumber();
        try
        {
            for (var ring = FirstRing; ring <= outermost; ring++)
            {
                // With each ring, because another windmill that ends meanwhile clears it.
                board.hitingAllByBigWindmill = true;
                Events.PushSynchronizationEvent(EventNames.EVENT_HITCELLBYVALUE, new RingOfMap(map, ring, new WaveHit { effHitIndex = effect }));
                yield return Wait.Seconds(Tunable(Tunables.battery_hit_interval));
            }
        }
        finally
        {
            board.hitingAllByBigWindmill = false;
        }
    }
}
