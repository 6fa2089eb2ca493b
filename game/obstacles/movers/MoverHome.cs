namespace VoZurovaRevevo.Triple;

/// <summary>The end of a line. No hit harms it.</summary>
public abstract class MoverHome : Block
{
    /// <summary>Seconds from the arrival until the target counts it.</summary>
    public float completeTime { get; set; } = 0.5f;

    /// <summary>All that is seen of it while it waits.</summary>
    public View? spriteRenderer { get; set; }

    protected static EventSystem Events => EventSystem.Instance;

    public override void OnHit(in HitArgs hit)
    {
    }

    public void SetItemConfig(N_ItemConfig record) => itemConfig = record;

    public virtual void SetLives(int lives, int leaves) => HitLives = lives;

    /// <summary>Shows that somebody has come.</summary>
    public abstract void AddEffect();

    public virtual void Destory() => Object.Destroy();

    protected override void OnWake() => boxCollider = Get<Area>();

    /// <summary>Holds the turn from the arrival until the target has been told.</summary>
    protected IEnumerator<Wait> ProcessComplete(Action count)
    {
        using var hold = Turn.Hold(Object.Name);
        AddEffect();
        yield return Wait.Seconds(completeTime);
        GameWatcher.flyMoveEleEnd--;
        count();
    }
}
