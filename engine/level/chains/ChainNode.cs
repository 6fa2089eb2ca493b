namespace VoZurovaRevevo.Triple;

/// <summary>A cell of a way that knows its neighbours on it.</summary>
public abstract class ChainNode<T>(int col, int row, eleDir dir) : ChainItemInfo(col, row, dir) where T : ChainNode<T>
{
    /// <summary>The cell that this one feeds.</summary>
    public T? next { get; set; }

    /// <summary>The cell that feeds this one.</summary>
    public T? pre { get; set; }
}
