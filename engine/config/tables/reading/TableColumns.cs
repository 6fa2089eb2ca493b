using Google.FlatBuffers;

namespace ZintaroEngine;

/// <summary>The columns of a table in the order of their slots, written like the first line of its source: "ID:i32,Name:text".</summary>
public sealed class TableColumns
{
    readonly int[] _sizes;

    public TableColumns(string line)
    {
        Line = line;
        var columns = line.Split(',');
        Names = new string[columns.Length];
        _sizes = new int[columns.Length];
        for (var i = 0; i < columns.Length; i++)
        {
            var colon = columns[i].IndexOf(':');
            Names[i] = columns[i][..colon];
            _sizes[i] = Size(columns[i][(colon + 1)..]);
        }
    }

    public string Line { get; }

    public string[] Names { get; }

    /// <summary>Whether every cell of the row at a position lies inside the file.</summary>
    internal bool Fit(Verifier file, uint row)
    {
        if (!file.VerifyTableStart(row))
            return false;
        for (var i = 0; i < _sizes.Length; i++)
        {
            var slot = (short)TableRow.Slot(i);
            var size = (ulong)_sizes[i];
            if (!(size == 0 ? file.VerifyString(row, slot, false) : file.VerifyField(row, slot, size, size, false)))
                return false;
        }

        return file.VerifyTableEnd(row);
    }

    static int Size(string type) => type switch
    {
        "i8" => 1,
        "i16" or "u16" => 2,
        "i32" or "u32" or "f32" => 4,
        "text" => 0,
        _ => throw new ArgumentException($"No table has cells of the type {type}."),
    };
}
