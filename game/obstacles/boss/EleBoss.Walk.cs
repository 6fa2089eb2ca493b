namespace VoZurovaRevevo.Triple;

/// <content>Covers its cells, and walks elsewhere after each move.</content>
public partial class EleBoss
{
    const int Side = 3;
    const float DepthOfWalk = 0.5f;

    bool _isMoving, _covers;

    /// <summary>The share of a walk that it does in a second, however far it is.</summary>
    public float moveSpeed { get; set; } = 1;

    /// <summary>The cell in its middle.</summary>
    public int col { get; private set; } = -1;

    /// <inheritdoc cref="col"/>
    public int row { get; private set; } = -1;

    public bool IsCoverPos(int c, int r) => Math.Abs(c - col) <= Side / 2 && Math.Abs(r - row) <= Side / 2;

    /// <summary>Moves its cover to the cells around this one.</summary>
    public void UpdatePos(int targetCol, int targetRow)
    {
        Uncover();
        col = targetCol;
        row = targetRow;
        _covers = true;
        TellCells(EventNames.ADD_BECOVER_FLAG);
    }

    /// <summary>Picks another place at random on a board of that size; its own when there is none. It keeps off the last column and row.</summary>
    public QvVector2Int GetDestination(int width, int height)
    {
        var (columns, rows) = (Choices(width, col), Choices(height, row));
        var (place, dice) = (new QvVector2Int(col, row), World.Current.Random);
        if (columns == (col, col) && rows == (row, row))
            return place;
        while ((place.x, place.y) == (col, row))
            place = new QvVector2Int(dice.Range(columns.First, columns.Last + 1), dice.Range(rows.First, rows.Last + 1));
        return place;

        static (int First, int Last) Choices(int length, int now) => length > Side ? (1, length - Side) : (now, now);
    }

    /// <summary>Walks there, unless it is already walking.</summary>
    public virtual void Move(QvVector2Int destination)
    {
        if (_isMoving || (destination.x, destination.y) == (col, row))
            return;
        _isMoving = true;
        StartRoutine(MoveCoroutine(destination));
    }

    IEnumerator<Wait> MoveCoroutine(QvVector2Int destination)
    {
        using var hold = Turn.Hold("boss walks");
        var (start, way) = (new Vector2(col, row), new Vector2(destination.x - col, destination.y - row));
        Events.PlaySound("BossMoveSound");
        ani?.SetBool(WalkFlag, true);
        for (var done = 0f; done < 1;)
        {
            done = Math.Min(done + moveSpeed * Clock.Step, 1);
            Position = new Vector3(start + way * done, DepthOfWalk);
            var (c, r) = ((int)MathF.Floor(Position.X), (int)MathF.Floor(Position.Y));
            if ((c, r) != (col, row))
            {
                UpdatePos(c, r);
                Events.PushEvent(EventNames.PROCESS_MATCH);
            }

            yield return Wait.Frame;
        }

        ani?.SetBool(WalkFlag, false);
        _isMoving = false;
    }

    /// <summary>Frees its cells, but for those that another boss stands over.</summary>
    void Uncover()
    {
        TellCells(EventNames.DEL_BECOVER_FLAG);
        _covers = false;
        foreach (var other in BossHandle.Instance.bossList)
            if (other._covers)
                other.TellCells(EventNames.ADD_BECOVER_FLAG);
    }

    void TellCells(string change) => Events.PushEvent(change, col, row, itemConfig!.GetNeedsGirds());
}
