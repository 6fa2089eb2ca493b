namespace Zintaro.Content;

/// <summary>Reads what the editor's palette shows: its tabs, and an icon for each element of the catalogue.</summary>
sealed class IconList
{
    public const string Catalogue = "tables/GameData/ItemConfig.csv", TabSheet = "palette/tabs.csv", IconSheet = "palette/icons.csv";

    readonly string _sources;
    readonly OrderedDictionary<int, Icon> _icons = [];

    public IconList(string sources)
    {
        _sources = sources;
        Read(TabSheet, row => Tabs[Number(row("Layer"))] = row("Name") ?? throw new FormatException("the tab has no name"));
        Read(Catalogue, AddElement);
        Read(IconSheet, Change);
    }

    /// <summary>The names of the tabs, by their layers.</summary>
    public OrderedDictionary<int, string> Tabs { get; } = [];

    public IEnumerable<Icon> Icons => _icons.Values.Append(new Icon("", "default", ["palette_default"]));

    static int Number(string? text) => int.TryParse(text, out var number) ? number : throw new FormatException($"'{text}' is no number");

    static IEnumerable<int> Ids(string range) =>
        range.Split('-') is [var first, var last] ? Enumerable.Range(Number(first), Number(last) - Number(first) + 1) : [Number(range)];

    /// <summary>Hands on each row, as a way to ask for its cells by their columns.</summary>
    void Read(string sheet, Action<Func<string, string?>> take)
    {
        var rows = Csv.Read(File.ReadAllText(Path.Combine(_sources, sheet)), $"content/{sheet}").ToList();
        var columns = rows[0].Cells.Select(cell => cell?.Split(':')[0]).ToList();
        foreach (var row in rows.Skip(1))
        {
            try
            {
                take(column => row.Cells.ElementAtOrDefault(columns.IndexOf(column)));
            }
            catch (FormatException e)
            {
                throw new FaultException($"content/{sheet}", row.Line, e.Message);
            }
        }
    }

    void AddElement(Func<string, string?> row)
    {
        var (id, layer) = (Number(row("ID")), Number(row("DataType")));
        var tab = Tabs.GetValueOrDefault(layer) ?? throw new FormatException($"the layer {layer} has no tab in content/{TabSheet}");
        _icons[id] = new Icon(tab, $"{id}", row("Icon") is { } picture ? [picture] : []);
    }

    void Change(Func<string, string?> row)
    {
        foreach (var (index, id) in (row("Elements") ?? "").Split(' ').SelectMany(Ids).Index())
        {
            var icon = _icons.GetValueOrDefault(id) ?? throw new FormatException($"the catalogue has no element {id}");
            _icons[id] = icon with
            {
                Folder = row("Folder") ?? icon.Folder,
                Pictures = Counted("Pictures")?.Split(' ').SelectMany(name => name == "*" ? icon.Pictures : [name]).ToArray() ?? icon.Pictures,
                Badge = Counted("Badge") ?? icon.Badge,
                Sign = Counted("Sign") ?? icon.Sign,
                Turn = row("Turn") is { } turn ? Number(turn) : icon.Turn,
                Tone = row("Tone") ?? icon.Tone,
            };

            string? Counted(string column) =>
                row(column) is { } text ? string.Format(text, index, index + 1, Tint.All[index % Tint.All.Length].Name) : null;
        }
    }
}
