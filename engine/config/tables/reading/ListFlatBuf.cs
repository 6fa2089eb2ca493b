using Google.FlatBuffers;

namespace ZintaroEngine;

/// <summary>The rows of a table file, in their order.</summary>
public readonly struct ListFlatBuf<TRow> where TRow : TableRow, ITableRow, new()
{
    readonly Table _root;

    ListFlatBuf(ByteBuffer file) => _root = new Table(file.GetInt(file.Position) + file.Position, file);

    public int DataListLength => _root.__offset(TableGuard.DataListSlot) is var offset and not 0 ? _root.__vector_len(offset) : 0;

    /// <summary>Opens a file; false when anything in it points outside of it.</summary>
    public static bool TryGetRootAs(ByteBuffer file, out ListFlatBuf<TRow> list)
    {
        var whole = new TableGuard(file, TRow.Columns).IsWhole();
        list = whole ? new ListFlatBuf<TRow>(file) : default;
        return whole;
    }

    /// <summary>The row at an index below <see cref="DataListLength"/>; null when the file has no rows at all.</summary>
    public TRow? GetDataList(int index)
    {
        var offset = _root.__offset(TableGuard.DataListSlot);
        if (offset == 0)
            return null;
        var row = new TRow();
        row.Place(_root.__indirect(_root.__vector(offset) + sizeof(int) * index), _root.bb);
        return row;
    }
}
