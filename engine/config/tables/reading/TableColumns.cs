namespace ZintaroEngine;

/// <summary>The columns of a table in the order of their slots, written like the first line of its source: "ID:i32,Name:text".</summary>
public sealed class TableColumns
{
    /// <summary>The size of a text, which lies outside of its row.</summary>
    internal const int Text = 0;

    public TableColumns(string line)
    {
        Line = line;
        var columns = line.Split(',');
        Names = new string[columns.Length];
        Sizes = new int[columns.Length];
        for (var i = 0; i < columns.Length; i++)
        {
            var colon = columns[i].IndexOf(':');
            Names[i] = columns[i][..colon];
            Sizes[i] = Size(columns[i][(colon + 1)..]);
        }
    }

    public string Line { get; }

    public string[] Names { get; }

    /// <summary>The bytes that a cell of each column takes.</summary>
    internal int[] Sizes { get; }

    static int Size(string type) => type switch
    {
        "i8" => 1,
        "i16" or "u16" => 2,
        "i32" or "u32" or "f32" => 4,
        "text" => Text,
        _ => throw new ArgumentException($"No table has cells of the type {type}."),
    };
}
