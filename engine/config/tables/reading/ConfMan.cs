using Google.FlatBuffers;

namespace ZintaroEngine;

/// <summary>Turns the rows of one table into the game's own records. A fault ends its table and leaves the rows before it.</summary>
public abstract class ConfMan<TRow> : ITableMan where TRow : TableRow, ITableRow, new()
{
    public string File => TableFile.PathOf<TRow>();

    public (int Row, string Reason)? Fault { get; private set; }

    /// <summary>Fills the manager anew; without a file, which its reader has logged, it stays empty.</summary>
    public void Load(ByteBuffer? file)
    {
        Clear();
        End(file is not null && ReadRows(file));
    }

    protected abstract void Clear();

    /// <summary>Takes one row; whatever it throws ends the table.</summary>
    protected abstract void Add(TRow row, int index);

    /// <summary>Follows the last row; <paramref name="whole"/> is false when the table ended early.</summary>
    protected virtual void End(bool whole)
    {
    }

    bool ReadRows(ByteBuffer file)
    {
        Fault = null;
        if (!ListFlatBuf<TRow>.TryGetRootAs(file, out var rows))
        {
            DebugWrap.LogError($"The table {File} is damaged and stays empty.");
            Fault = (0, "the table is damaged");
            return false;
        }

        var index = 0;
        try
        {
            for (; index < rows.DataListLength; index++)
                Add(rows.GetDataList(index)!, index);
            return true;
        }
        catch (Exception e)
        {
            DebugWrap.LogError($"The table {File} ends before its row {index + 1}: {e.Message}");
            Fault = (index, e.Message);
            return false;
        }
    }
}
