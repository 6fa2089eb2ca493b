namespace VoZurovaRevevo.Triple;

/// <content>Breaks a group of soil, in waves from the piece that broke first.</content>
public sealed partial class LevelEventProcess
{
    void HearSoil(object? p)
    {
        if (BrokenSoil.Read(p) is var (index, column, row))
            HitSoilByIndex(index, column, row);
    }

    void HitSoilByIndex(int index, int col, int row)
    {
        var registry = EleManager.Instance;
        if (registry.GetSoilDict(index) is not { } standing)
            return;

        List<List<EleSoil>> waves = [registry.GetNeighborSoilDict(standing, col, row)];
        while (waves[^1].Count > 0)
            waves.Add([.. waves[^1].SelectMany(soil => registry.GetNeighborSoilDict(standing, soil.column, soil.row))]);
        // What no wave has reached is hit last, and twice.
        waves[^1].AddRange(standing.Values);
        waves.Add(waves[^1]);
        registry.RemoveSoilByIndex(index);
        StartRoutine(HitSoil(waves));
    }

    static IEnumerator<Wait> HitSoil(List<List<EleSoil>> soilList)
    {
        using var hold = Turn.Hold("soil waves", Holding.Pieces);
        foreach (var wave in soilList)
        {
            foreach (var soil in wave.Where(soil => !soil.IsDestroyed))
            {
                soil.isBeingHitByIndex = true;
                soil.OnHit(new HitArgs { powerup = powerUpType.LINE, column = soil.column, row = soil.row });
            }

            yield return Wait.Seconds(Engine.Instance.engineConfig.Get(Tunables.soilHitInterval));
        }

        Events.PushEvent(EventNames.PROCESS_MATCH);
    }
}
