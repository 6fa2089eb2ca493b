namespace VoZurovaRevevo.Triple;

/// <content>Foresees what a special piece will strike.</content>
public sealed partial class GameManager
{
    const int LineReach = 8;

    /// <summary>The cells, by key, that the line or bomb of a piece will hit.</summary>
    public List<int> GetHitPos(Qv_Jewel jewel)
    {
        var cells = new List<int>();
        if (jewel.PowerUp == powerUpType.LINE)
        {
            for (var i = 1; i <= LineReach; i++)
            {
                var (before, behind) = Utils.GetNeighbourCoordinate(jewel.column, jewel.row, i, jewel.Horizontal);
                Add(before.x, before.y);
                Add(behind.x, behind.y);
            }
        }
        else if (jewel.PowerUp == powerUpType.BOMB)
        {
            foreach (var (dx, dy) in GameDefine.BOOB_EFFECT_OFFSET)
                Add(jewel.column + dx, jewel.row + dy);
        }

        return cells;

        void Add(int c, int r)
        {
            if (Board.IsOnBoard(c, r) && r >= level.bottom && r <= level.top)
                cells.Add(Utils.Coordinate2Int(c, r));
        }
    }
}
