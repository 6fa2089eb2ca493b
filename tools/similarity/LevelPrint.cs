namespace ZintaroTools;

/// <summary>What the similarity sees of a level: for each cell of each layer one number, made of the element's id and type.</summary>
public sealed class LevelPrint
{
    const int Size = GameDefine.CACHE_COL * GameDefine.CACHE_ROW, TypeBits = 8;

    static readonly int[] Nothing = new int[Size];

    readonly int[]?[] _layers = new int[(int)itemDataType.COUNT][];

    public LevelPrint(N_LevelConfig level) : this(level.col, level.row, level.GetItemConfigInGird)
    {
    }

    /// <param name="elementAt">What is to be seen in a layer of a column and a row.</param>
    public LevelPrint(int columns, int rows, Func<itemDataType, int, int, N_ItemConfig?> elementAt)
    {
        (Columns, Rows) = (columns, rows);
        for (var layer = itemDataType.fixBackground; layer < itemDataType.COUNT; layer++)
            for (var c = 0; c < columns; c++)
                for (var r = 0; r < rows; r++)
                    if (elementAt(layer, c, r) is { } item)
                        (_layers[(int)layer] ??= new int[Size])[r * GameDefine.CACHE_COL + c] = NumberOf(layer, item);
    }

    public int Columns { get; }

    public int Rows { get; }

    /// <summary>0 only for an empty cell.</summary>
    internal static int TypeOf(int number) => number & ((1 << TypeBits) - 1);

    internal bool Holds(itemDataType layer) => _layers[(int)layer] is not null;

    internal ReadOnlySpan<int> Cells(itemDataType layer, int rows) =>
        (_layers[(int)layer] ?? Nothing).AsSpan(0, rows * GameDefine.CACHE_COL);

    /// <summary>Of the ground only the kind of cell counts.</summary>
    static int NumberOf(itemDataType layer, N_ItemConfig item) =>
        layer == itemDataType.fixBackground ? item.lev + 1 : item.id << TypeBits | ((int)item.itemType + 1);
}
