using System.Diagnostics.CodeAnalysis;
using Google.FlatBuffers;

namespace ZintaroEngine;

/// <summary>The rows of a table file, in their order.</summary>
/// <remarks>
/// Each table also has a reader of its own name, as <c>SwitchListFlatBuf.GetRootAsSwitchListFlatBuf(file)</c> for the rows <see cref="SwitchFlatBuf"/>.
/// They differ only by their names, so the build writes them: see Readers.targets.
/// </remarks>
public class ListFlatBuf<TRow> where TRow : TableRow, ITableRow, new()
{
    Table _root;

    public int DataListLength => _root.__offset(TableGuard.DataListSlot) is var offset and not 0 ? _root.__vector_len(offset) : 0;

    /// <summary>Opens a file; false when anything in it points outside of it.</summary>
    public static bool TryGetRootAs(ByteBuffer file, [NotNullWhen(true)] out ListFlatBuf<TRow>? list)
    {
        list = new TableGuard(file, TRow.Columns).IsWhole() ? new ListFlatBuf<TRow>().__init(file.GetInt(file.Position) + file.Position, file) : null;
        return list is not null;
    }

    /// <summary>Goes to the table that begins at a place of the file.</summary>
    public ListFlatBuf<TRow> __init(int position, ByteBuffer file)
    {
        _root = new Table(position, file);
        return this;
    }

    /// <summary>The row at an index below <see cref="DataListLength"/>; null when the file has no rows at all.</summary>
    public TRow? GetDataList(int index) => GetDataList(new TRow(), index);

    /// <summary>The row at an index, read into a row that is there already.</summary>
    public TRow? GetDataList(TRow row, int index)
    {
        var offset = _root.__offset(TableGuard.DataListSlot);
        if (offset == 0)
            return null;
        row.__init(_root.__indirect(_root.__vector(offset) + sizeof(int) * index), _root.bb);
        return row;
    }

    /// <summary>Opens a file with a reader; a damaged one throws.</summary>
    protected static TList GetRootAs<TList>(ByteBuffer file, TList list) where TList : ListFlatBuf<TRow>
    {
        if (!TryGetRootAs(file, out var whole))
            throw new InvalidDataException($"The file is no whole table of {typeof(TRow).Name}.");
        list._root = whole._root;
        return list;
    }
}
