namespace VoZurovaRevevo.Triple;

/// <content>Lets a few jewels glint, in two waves, while the board is still.</content>
public sealed partial class GameManagerSplit
{
    const float Shine_TimeInterval_min = 3, Shine_TimeInterval_max = 5, ShineContinue_TimeInterval = 1.5f;
    const float ShineJewel_Percent_min = 0.1f, ShineJewel_Percent_max = 0.2f;
    const int MostShineCandidates = 100;

    readonly List<Qv_Jewel> _shineCandidates = new(GameDefine.CACHE_COL * GameDefine.CACHE_ROW);
    float Shine_TimeInterval;
    bool IsShinning, IsShinning1;

    /// <summary>When the cycle of two waves began; 0 begins a new one.</summary>
    public float Shine_Timer { get; set; }

    /// <summary>One step of a still board.</summary>
    public void JewelShineEffectController()
    {
        if (Shine_Timer == 0)
        {
            Shine_Timer = (float)Clock.Now;
            Shine_TimeInterval = World.Sparkle.Range(Shine_TimeInterval_min, Shine_TimeInterval_max);
            IsShinning = IsShinning1 = false;
            return;
        }

        var sinceFirstWave = Clock.Now - Shine_Timer - Shine_TimeInterval;
        if (sinceFirstWave >= 2 * ShineContinue_TimeInterval)
            Shine_Timer = 0;
        else if (sinceFirstWave >= ShineContinue_TimeInterval)
            ShineOnce(ref IsShinning1);
        else if (sinceFirstWave >= 0)
            ShineOnce(ref IsShinning);
    }

    /// <summary>A wave has ended before the next begins, so the largest one tells how many shines are needed.</summary>
    static void PrepareShines() => JewelShineEffect.Prepare((int)(ShineJewel_Percent_max * MostShineCandidates));

    void ShineOnce(ref bool isDone)
    {
        if (isDone)
            return;
        isDone = true;
        var chance = World.Sparkle;
        _shineCandidates.Clear();
        var picks = Loop.level.JewelsWithoutIce(_shineCandidates);
        chance.Shuffle(picks);
        var count = (int)(chance.Range(ShineJewel_Percent_min, ShineJewel_Percent_max) * Math.Min(picks.Count, MostShineCandidates));
        for (var i = 0; i < count; i++)
            if (picks[i].IsLanded)
                picks[i].Object.GetBelow<JewelShineEffect>()?.Shinning();
    }
}
