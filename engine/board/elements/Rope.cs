namespace VoZurovaRevevo.Triple;

/// <summary>Lies between two cells and lets nothing pass until it breaks.</summary>
public class Rope : Component
{
    /// <summary>Whether the rope lies on a lower or upper side, and not between left and right.</summary>
    public bool IsHorizontal { get; private set; }

    public int column { get; private set; }
    public int row { get; private set; }
    public int HitLives { get; private set; }

    /// <summary>Whether hits can break the rope.</summary>
    public bool canBeHit { get; private set; }

    /// <summary>Whether the part of the board is shown that the rope lies on.</summary>
    public bool inView { get; set; } = true;

    /// <summary>Whether the rope is broken and only its picture is left.</summary>
    public bool waitForDestroy { get; set; }

    public void Init(bool isHorizontal, int column, int row, int hitLives, int canBeHit)
    {
        IsHorizontal = isHorizontal;
        (this.column, this.row) = (column, row);
        HitLives = hitLives + 1;
        this.canBeHit = canBeHit == 1;
    }

    /// <summary>Shows that it stops a move up or to the right.</summary>
    public virtual void SwingLeft()
    {
    }

    /// <summary>Shows that it stops a move down or to the left.</summary>
    public virtual void SwingRight()
    {
    }

    /// <summary>Takes a hit on one of the two cells; a mortal one breaks the rope whatever its lives.</summary>
    public virtual void OnHit(bool mortalStrike)
    {
    }

    /// <summary>Shows the knots at the ends of a horizontal rope, by the ropes around it.</summary>
    public virtual void SetHorizontalEnd(bool left, bool leftUp, bool leftDown, bool right, bool rightUp, bool rightDown)
    {
    }

    /// <summary>Shows the knots at the ends of a vertical rope, by the ropes around it.</summary>
    public virtual void SetVerticalEnd(bool up, bool upLeft, bool upRight, bool down, bool downLeft, bool downRight)
    {
    }
}
