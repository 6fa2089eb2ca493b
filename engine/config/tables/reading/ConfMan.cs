using Google.FlatBuffers;

namespace ZintaroEngine;

/// <summary>Turns the rows of one table into the game's own records. A fault ends its table and leaves the rows before it.</summary>
public abstract class ConfMan<TRow> where TRow : TableRow, ITableRow, new()
{
    static readonly string Table = typeof(TRow).Name.Replace("FlatBuf", "");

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
        if (!ListFlatBuf<TRow>.TryGetRootAs(file, out var rows))
        {
            DebugWrap.LogError($"The table {Table} is damaged and stays empty.");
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
            DebugWrap.LogError($"The table {Table} ends before its row {index + 1}: {e.Message}");
            return false;
        }
    }
}
