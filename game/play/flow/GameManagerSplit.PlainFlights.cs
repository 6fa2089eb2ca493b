using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <content>Flies missiles and darts to any jewel.</content>
public sealed partial class GameManagerSplit
{
    const float FlightTime = 0.8f;

    float Shine_Timer { get; set; }

    static void JewelShineEffectController()
    {
    }

    static IEnumerator<Wait> ShowShootingEffect(Qv_Jewel jewel)
    {
        yield break;
    }

    void MissileAttack(SceneObject? effect, bool isLeavesSpread, Missileinfo? info) => StartRoutine(Fly(effect, isLeavesSpread, info, isDart: false));

    void DartsAttack(SceneObject? effect, bool isLeavesSpread) => StartRoutine(Fly(effect, isLeavesSpread, null, isDart: true));

    IEnumerator<Wait> Fly(SceneObject? effect, bool carriesLawn, Missileinfo? carried, bool isDart)
    {
        using var hold = Turn.Hold("missile");
        var flight = effect?.Get<MissileEffectMove>();
        if (Loop.level.GetRandomNonePowerUpJewel() is not { } target)
        {
            flight?.End();
            yield break;
        }

        target.IsButterflyAttack = true;
        target.SetAllowMove(false, false);
        var (c, r) = (target.column, target.row);
        QvGameEffect.Show(isDart ? "dartsSelectedPrefab" : "rocketAnim", c, r);
        flight?.FlyTo(new(c, r), FlightTime);
        yield return Wait.Seconds(FlightTime);
        flight?.End();
        QvGameEffect.Show(isDart ? "dartsHitEffectPrefab" : "butterflyHit", c, r);
        // Something may have taken the target away from there.
        if (Loop.poolManager.GetJewelAtLocation(c, r) != target)
            target.SetAllowMove(true, true);
        Hit(c, r, carriesLawn);
        Unload(carried, c, r, carriesLawn);
    }

    static void Hit(int c, int r, bool carriesLawn)
    {
        if (Loop.poolManager.GetJewelAtLocation(c, r) is not { } jewel)
        {
            Loop.OnHit(new CellHit(c, r) { powerup = powerUpType.MISSILE, isEffectHit = true, IsLeavesSpread = carriesLawn });
            return;
        }

        jewel.SetAllowMove(true, false);
        jewel.OnHit(new JewelHit { IsLeavesSpread = carriesLawn });
    }

    /// <summary>What a missile carries goes off where it landed.</summary>
    static void Unload(Missileinfo? carried, int c, int r, bool carriesLawn)
    {
        switch (carried?.missileType)
        {
            case missileType.LINE:
                Loop.HintAllInLine(carried.color, c, r, carried.horizontal, carriesLawn);
                break;
            case missileType.BOOM:
                QvGameEffect.AddBombExplosion_baozha(c, r);
                EngineEventProcess.StartBoomExplosion(new BombBlast(c, r) { isGameOnHit = false, isLeavesSpread = carriesLawn });
                break;
            case missileType.FLYTNT_NORMAL or missileType.FLYTNT_BOOM:
                Loop.StartRoutine(Loop.FlyTNTExplosion(c, r, carriesLawn));
                break;
            case missileType.FLYTNT_LINE:
                Loop.FlyTNTWithLine(carried.color, c, r, carriesLawn);
                break;
        }
    }
}
