namespace VoZurovaRevevo.Triple;

/// <summary>Sits on a jewel and acts by the clock: it wanders to another cell, or cuts down the jewel that it faces. Three lines or bombs end it.</summary>
public partial class BlackGhost : Qv_Ghost
{
    /// <summary>The most seconds that chance adds to <see cref="MoveInterval"/>.</summary>
    const float IntervalSpread = 5.5f;

    const float WanderDepth = 0.5f;

    public float MoveInterval { get; set; } = 7;

    /// <summary>Seconds until it acts. It goes below 0 while the board moves.</summary>
    public float NextMove { get; set; }

    /// <summary>A wander takes the inverse of this, in seconds.</summary>
    public float moveSpeed { get; set; } = 1;

    public bool isMoving { get; protected set; }

    /// <summary>The ghosts' clocks run only while the player may play.</summary>
    protected static bool IsInPlay => QvMapData.Instance is { gameMode: GameModes.Play, allowMove: true };

    static Level Level => GameManager.current!.level;

    bool FacesRight => Object.LocalScale.X > 0;

    /// <summary>Makes the ghost of a template on a cell of the level in play.</summary>
    public static BlackGhost? Place(string template, int column, int row)
    {
        var ghost = SceneObject.From(AssetLoader.LoadTemplate(template), at: new Vector3(column, row, 0))?.Get<BlackGhost>();
        ghost?.SetLocation(column, row);
        Level.SetGhostLocation(ghost, column, row);
        return ghost;
    }

    public void MoveAround()
    {
        if (QvMapData.Instance.gameMode != GameModes.Play || isDestroyed || isMoving)
            return;
        isMoving = true;
        StartRoutine(_MoveAround());
    }

    protected override void OnWake()
    {
        _anim = Get<StatePlayer>();
        ArrangeSythe();
    }

    protected override void OnStart() => WindClock();

    protected override void OnStep()
    {
        if (!IsInPlay || !IsDue())
            return;
        var target = PreyAt(column + (FacesRight ? 1 : -1), row);
        if (TossCoin() && target is not null && HasSythe && Sythe is { IsActive: true })
            StartRoutine(HitSythe(target));
        else
            MoveAround();
        WindClock();
    }

    /// <summary>Lets the clock run for a step, and answers whether it may act.</summary>
    protected bool IsDue() => (NextMove -= Clock.Step) <= 0 && Prey.BoardRests;

    protected void WindClock() => NextMove = MoveInterval + World.Random.Range(0, IntervalSpread);

    protected bool TossCoin() => World.Random.Range(0, 2) == 1;

    IEnumerator<Wait> _MoveAround()
    {
        var (c, r) = GetDestination();
        if (c >= 0)
        {
            if (c != column && c > column != FacesRight)
                Object.LocalScale *= new Vector2(-1, 1);
            Level.SetGhostLocation(this, c, r);
            LeaveCell();
            SetLocation(c, r);
            var (from, to) = (Position with { Z = WanderDepth }, new Vector3(c, r, WanderDepth));
            for (var done = 0f; done < 1;)
            {
                Position = Vector3.Lerp(from, to, done = Math.Min(1, done + moveSpeed * Clock.Step));
                yield return Wait.Frame;
            }
        }

        isMoving = false;
    }

    /// <summary>The jewel that it sat on may fall or match now.</summary>
    void LeaveCell()
    {
        Level.SetGhostLocation(null, column, row);
        EventSystem.Instance.PushEvent(EventNames.PROCESS_MATCH);
    }
}
