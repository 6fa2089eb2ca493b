namespace VoZurovaRevevo.Triple;

/// <summary>One cell of a field of soil. When it loses its last life, its whole group breaks.</summary>
public sealed partial class EleSoil : EleCrate
{
    const int MostLivesWithSpark = 2;
    const float CrumbleTime = 0.1f;

    bool _willBeDestroy;

    /// <summary>Its group.</summary>
    public int index { get; private set; }

    /// <summary>Whether the break of its group has reached it: the next hit breaks it, and starts no further waves.</summary>
    public bool isBeingHitByIndex { get; set; }

    /// <summary>Glowing cracks, for soil that will soon give way.</summary>
    public SceneObject? spark { get; set; }

    public override void Init(ItemConfBase? dynamic)
    {
        if (dynamic is EleSoilDynamicInfo settings)
            index = settings.index;
        _willBeDestroy = false;
    }

    public override void SetLives(int lives)
    {
        base.SetLives(lives);
        spark?.Active = lives <= MostLivesWithSpark;
    }

    public override void OnHit(in HitArgs hit)
    {
        isDelaySetBlockNull = hit.delaySetBlcokNull;
        if (IsOutOfReach || _willBeDestroy || RopeStops(hit) || CoverTakes(hit) || (IsCoolingDown && !hit.IsStrike))
            return;
        curHitCooldown = hitCooldown;
        IsButterflyAttack = false;
        if (IsWrongColor(hit) || IsRefusedNeighbor(hit))
            return;

        if (hit.IsStrike || isBeingHitByIndex)
            SetLives(1);
        Rubble.Show(HitEffect, Position);
        if (HitLives > 1)
            LoseLife();
        else
            Break();
    }

    void LoseLife()
    {
        SetLives(HitLives - 1);
        Flinch();
        Events.PlaySolo(HitSoundKey);
    }

    void Break()
    {
        if (!isBeingHitByIndex)
            Events.PushEvent(EventNames.EVENT_DESTROY_SOIL, index, column, row);
        if (!isDelaySetBlockNull)
            LeaveCell(column, row);
        Events.PlayRepeat(BreakSoundKey);
        Rubble.Show(EndEffect, Position);
        _willBeDestroy = true;
        StartRoutine(DestoryCo());
    }

    IEnumerator<Wait> DestoryCo()
    {
        // It lasts until the hub has heard of the break and holds the turn itself.
        using var hold = Turn.Hold("soil");
        Object.FadeTo(0, CrumbleTime);
        yield return Wait.Seconds(CrumbleTime);
        DestoryCallBack();
        Object.Destroy();
    }
}
