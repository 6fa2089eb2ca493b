using Google.FlatBuffers;

namespace ZintaroEngine;

/// <summary>One row of a table file. It copies nothing: each cell is read where it lies in the file.</summary>
public abstract class TableRow
{
    const int FirstSlot = 4;
    const int SlotSize = 2;
    const int CellsOfAnAward = 3;

    Table _row;

    /// <summary>Goes to the row that begins at a place of the file.</summary>
    public void __init(int position, ByteBuffer file) => _row = new Table(position, file);

    /// <summary>Where the vtable of a row lists this column.</summary>
    internal static int Slot(int column) => FirstSlot + SlotSize * column;

    protected sbyte I8(int column) => Find(column, out var at) ? _row.bb.GetSbyte(at) : default;

    protected short I16(int column) => Find(column, out var at) ? _row.bb.GetShort(at) : default;

    protected ushort U16(int column) => Find(column, out var at) ? _row.bb.GetUshort(at) : default;

    protected int I32(int column) => Find(column, out var at) ? _row.bb.GetInt(at) : default;

    protected uint U32(int column) => Find(column, out var at) ? _row.bb.GetUint(at) : default;

    protected float F32(int column) => Find(column, out var at) ? _row.bb.GetFloat(at) : default;

    protected string? Text(int column) => Find(column, out var at) ? _row.__string(at) : null;

    /// <summary>The awards whose id, count and minutes begin at a column; a slot without count and minutes is empty, whatever its id.</summary>
    protected List<GameItemConf> Awards(int firstColumn, int slots, bool packsNeedNoCount = false)
    {
        var awards = new List<GameItemConf>(slots);
        for (var i = 0; i < slots; i++)
        {
            var column = firstColumn + CellsOfAnAward * i;
            var award = new GameItemConf(I32(column), I32(column + 1), I32(column + 2));
            if (award.num != 0 || award.minute != 0 || (packsNeedNoCount && award.IsGiftPack()))
                awards.Add(award);
        }

        return awards;
    }

    /// <summary>All awards of the row, wherever they stand.</summary>
    internal IEnumerable<GameItemConf> AllAwards(TableColumns columns) => columns.Names.Index()
        .Where(column => column.Item.Contains("Award") && column.Item.EndsWith("Id"))
        .SelectMany(column => Awards(column.Index, 1, packsNeedNoCount: true));

    /// <summary>The columns that <see cref="Awards"/> reads, as <see cref="TableColumns"/> wants them.</summary>
    protected static string AwardColumns(string name, int slots) =>
        string.Join(',', Enumerable.Range(1, slots).Select(n => $"{name}{n}Id:i32,{name}{n}Count:i32,{name}{n}Time:i32"));

    bool Find(int column, out int at)
    {
        var offset = _row.__offset(Slot(column));
        at = _row.bb_pos + offset;
        return offset != 0;
    }
}
