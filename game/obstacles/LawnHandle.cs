namespace VoZurovaRevevo.Triple;

/// <summary>Knows where lawn grows. It grows nowhere yet.</summary>
public sealed class LawnHandle : Singleton<LawnHandle>
{
    /// <summary>The cells with lawn.</summary>
    public int LeavesSpreadNum { get; set; }

    /// <summary>Spreads lawn into a cell that is hit; answers whether the hit carries it on.</summary>
    public bool LeavesSpread(bool IsLeavesSpread, int pCol, int pRow, bool isLilipad) => IsLeavesSpread;

    /// <summary>True when the cell can NOT take lawn.</summary>
    public bool CanLeavesSpreadAtLocation(Level level, int column, int row) => true;

    /// <summary>Whether lawn spreads from the cell.</summary>
    public bool GetLeavesSpreadAtLocation(Level level, int column, int row) => false;

    /// <summary>Whether nothing is left for lawn to do at the cell.</summary>
    public bool GetLeavesSpreadAtLocationOne(int pColumn, int pRow) => false;

    /// <summary>Notes that lawn has grown in a cell.</summary>
    public void SetLeavesSpreadLocation(bool isSpread, int col, int row)
    {
    }

    public void ClearSpread() => LeavesSpreadNum = 0;

    public void InitSpread(SceneObject go, int col, int row)
    {
    }
}
