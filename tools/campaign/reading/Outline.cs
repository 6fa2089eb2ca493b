namespace ZintaroTools.Campaign;

/// <summary>The shape of a board with its gravity, teleporters and screens.</summary>
public sealed class Outline
{
    /// <summary>The tags that mean something to the composer.</summary>
    public const string Picture = "picture", Upright = "upright", Slides = "slides", Private = "private";

    static readonly itemDataType[] FixtureLayers =
        [itemDataType.middileJewel, itemDataType.topJewel, itemDataType.jewelDecorate, itemDataType.cover, itemDataType.trans, itemDataType.drop];

    readonly SourceLine _title;

    public Outline(Entry entry)
    {
        _title = entry.Title;
        Name = entry.Name;
        foreach (var line in entry.Head)
            Tags.UnionWith(line.Words is ("tags", var tags)
                ? SourceLine.List(tags) : throw line.Fault("only \"tags\" stands above the drawing"));
        if (entry.Blocks.Count == 0)
            throw _title.Fault("it has no drawing");

        var level = ReadBoard(entry);
        Columns = level.col;
        Rows = level.row;
        Screens = [.. level.mulDisplayInfo.Select(screen => (screen.bottom, screen.top))];
        foreach (var cell in Cell.Grid(Columns, Rows).Where(cell => level.IsBoardCell(cell.C, cell.R)))
        {
            Gravity[cell] = Cell.Steps[(int)level.GetGravityDir(cell.C, cell.R)];
            foreach (var layer in FixtureLayers)
                if (level.GetItemConfigInGird(layer, cell.C, cell.R) is { isPlaceHolder: false } record
                    && record is not { itemType: itemType.RANDOM_COLOR, lev: 0 })
                    Fixtures.Add((cell, record, ElementText.Of(level, layer, cell.C, cell.R)!));
        }

        if (level.visibleBox is var box && (box.width, box.height) != (Columns, Rows))
            throw _title.Fault("an outer row or column is all holes");
        if (IsTall ? Screens is not [(0, _), (_, var top)] || top != Rows - 1 : Rows > GameDefine.MAX_SINGLE_ROW)
            throw _title.Fault($"a board has up to {GameDefine.MAX_SINGLE_ROW} rows, or two screens from its lowest row to its highest");
        if (IsTall && !Fixtures.Exists(it => it.Record.itemType is itemType.MINE or itemType.BIG_MINE && it.Cell.R >= Screens[1].Bottom))
            throw _title.Fault("the upper screen needs hard rock: it is played until that has broken");
    }

    public string Name { get; }

    public HashSet<string> Tags { get; } = [];

    public int Columns { get; }

    public int Rows { get; }

    /// <summary>Its cells, each with the step by which pieces come into it.</summary>
    public Dictionary<Cell, Cell> Gravity { get; } = [];

    /// <summary>Teleporters, spawners, and the hard rock of an upper screen with its guards, each with its <see cref="ElementText"/>.</summary>
    public List<(Cell Cell, N_ItemConfig Record, string Text)> Fixtures { get; } = [];

    /// <summary>None, or the lower and the upper one.</summary>
    public IReadOnlyList<(int Bottom, int Top)> Screens { get; }

    public bool IsTall => Screens.Count > 0;

    /// <summary>The rows that a motif is laid on: of a tall board those of the lower screen, where the level ends.</summary>
    public int MotifRows => IsTall ? Screens[0].Top + 1 : Rows;

    public bool HasOtherFlow =>
        Gravity.Values.Any(step => step != Cell.Down) || Fixtures.Exists(it => it.Record.itemType == itemType.TELEPORTER);

    /// <summary>The ways in which a board of this outline may lie.</summary>
    public IReadOnlyList<Turning> Turnings => IsTall || Tags.Contains(Upright) ? [Turning.None]
        : Rows > GameDefine.CACHE_COL ? [Turning.None, Turning.Up] : Enum.GetValues<Turning>();

    public SourceException Fault(string sentence) => _title.Fault(sentence);

    public override string ToString() => Name;

    N_LevelConfig ReadBoard(Entry entry)
    {
        try
        {
            return BoardText.Read(string.Join("\n\n", entry.Blocks.Select(block => string.Join('\n', block.Select(line => line.Text)))));
        }
        catch (Exception e) when (e is FormatException or ArgumentException or InvalidOperationException or IndexOutOfRangeException)
        {
            throw _title.Fault(e.Message);
        }
    }
}
