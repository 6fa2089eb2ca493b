namespace VoZurovaRevevo.Triple;

/// <summary>A bag of cats that falls like a jewel. It opens and closes with each move, and a hit while it is open lets one cat out.</summary>
public partial class EleCatBackpack : Qv_Jewel, IHearClips
{
    /// <summary>With no more moves left than this, it does not close again.</summary>
    const int LastMoves = 1;

    const float BreakEffectStays = 1.4f;

    /// <summary>Whether it is open.</summary>
    public bool canBeHit
    {
        get;
        set
        {
            field = value;
            animator?.SetBool("open", value);
            // The bag is drawn in parts; this is for the copy that sinks into a teleporter.
            JewelPic?.Sprite = PictureNames.Find(value ? "cat_bag_open" : "cat_bag_closed");
        }
    }

    /// <inheritdoc cref="canBeHit"/>
    public bool inHole { get => canBeHit; set => canBeHit = value; }

    /// <summary>The cat that looks out.</summary>
    public SceneObject? catBackpack { get; set; }

    /// <summary>Is copied for each cat that jumps out.</summary>
    public SceneObject? cat_fly { get; set; }

    public SceneObject? BreakEffects { get; set; }

    static EventSystem Events => EventSystem.Instance;

    public override bool CanBeHit(BeHitInfo? info) => canBeHit;

    public override bool CanBeHitByNeighbor()
    {
        if (!canBeHit)
            animator?.SetTrigger("hitstart");
        return true;
    }

    public override void OnBounce()
    {
        if (canBeHit)
            animator?.Play(OpenLands);
        else
            animator?.SetTrigger("down");
    }

    /// <summary>After each hit it is as open or closed as it was at first.</summary>
    public override void OnSetHitPoint(int value, bool beHit, BeHitInfo? info)
    {
        if (itemConfig is { } record)
        {
            canBeHit = StartsOpen(record);
            SetCatItemConfig(record);
        }

        ShowCount(value);
        catBackpack?.Active = true;
    }

    public override void OnHitCallBack(int hitPoint, BeHitInfo? info)
    {
        catBackpack?.Active = false;
        Events.PlayRepeat("BlocCatDie");
        if (cat_fly?.Copy().Get<EleCat>() is { } cat)
        {
            cat.Object.Position = cat_fly.Position;
            cat.Object.Active = true;
            cat.StartRoutine(cat.BeCollect(Object.Parent));
        }

        EffectCopy.Show(BreakEffects, Position, BreakEffectStays);
    }

    /// <summary>Opens or closes, after each move.</summary>
    public virtual void UpdateState()
    {
        if (HeaderMoves.current?.GetMovesLeft() <= LastMoves)
        {
            canBeHit = true;
            if (animator is not null && ClosedStates.Contains(animator.State))
                animator.Play(Opens);
        }
        else
        {
            canBeHit = !canBeHit;
            animator?.SetTrigger("start");
        }

        Events.PlayRepeat("BlocCatClose");
    }

    /// <summary>Shows the bag as a record has it begin.</summary>
    public void SetCatItemConfig(N_ItemConfig itemConfig) => animator?.Play(StartsOpen(itemConfig) ? OpenIdle : ClosedIdle);

    /// <summary>Picks at random what it does next while it waits; mostly nothing.</summary>
    public void RandomActions() => animator?.SetInteger("actions", World.Sparkle.Range(1, 100) switch { < 15 => 2, < 30 => 3, < 45 => 4, _ => 0 });

    void IHearClips.OnClipCall(string name, string argument)
    {
        if (name == nameof(RandomActions))
            RandomActions();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        EleManager.Instance.Add(itemType.CATBAG, this);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        EleManager.Instance.ClearCatBackpackParameter(this);
    }

    static bool StartsOpen(N_ItemConfig record) => record.dynamicValue is EleCatbagDynamicInfo { inital: not 0 };
}
