namespace ZintaroTools.Campaign;

/// <summary>What the rules of the plan ask about a level. All is read from the level itself, whoever made it.</summary>
public sealed class LevelFacts
{
    public const int MostTargets = 3, SpecialsOfFeast = 6;

    static readonly Element[] LookLikeShells = [Campaign.Elements.Named("ice"), Campaign.Elements.Named("sewage")];

    static readonly itemDataType[] Covers = [itemDataType.topJewel, itemDataType.cover, itemDataType.jewelDecorate];

    /// <summary>For each cell that has any, the kinds that are seen in it.</summary>
    readonly Dictionary<Cell, HashSet<Element>> _seen = [];

    public LevelFacts(N_LevelConfig level)
    {
        Level = level;
        Number = level.id;
        Board = [.. Cell.Grid(level.col, level.row).Where(cell => level.IsBoardCell(cell.C, cell.R))];
        Targets = [.. level.targetList.Select(target => (TargetType)(target.targetId - GameDefine.TARGET_ID_OFFSET))];
        var hidden = new HashSet<Cell>();
        foreach (var placed in PlacedElement.All(level))
        {
            HasOtherFlow |= placed.Record is { itemType: itemType.TELEPORTER } or { itemType: itemType.GRAVITY, lev: not (int)eleDir.down };
            if (Campaign.Elements.Of(placed.Record) is not { } element)
                continue;
            var cells = placed.Record.GetNeedsGirds().Select(part => new Cell(placed.Column + part.Dx, placed.Row + part.Dy)).ToList();
            Note(element, placed.Record, cells);
            if (Covers.Contains(placed.Record.dataType) || placed.Record.isBlock)
                hidden.UnionWith(cells);
        }

        var drops = level.spawnConfigDict.Values.SelectMany(spawner => spawner.itemIdList.Concat(spawner.eleList.Select(it => it.itemID)));
        Dropped = [.. drops.Select(N_ItemConfigs.Instance.GetItemConfig).OfType<N_ItemConfig>().Select(Campaign.Elements.Of)
            .OfType<Element>()];
        Elements.UnionWith(Dropped);
        if (Dropped.Count > 0)
            Elements.Add(Campaign.Elements.Spawner);
        if (level.IsMulDisplay())
            Elements.Add(Campaign.Elements.Screens);
        Kinds = [.. Elements.Select(element => element.Kind)];
        Free = [.. Board.Except(hidden).Where(cell => At(itemDataType.middileJewel, cell) is { } piece && IsPiece(piece))];
    }

    public int Number { get; }

    public N_LevelConfig Level { get; }

    public HashSet<Cell> Board { get; }

    /// <summary>The jewels that can be swapped at the start, on all screens.</summary>
    public HashSet<Cell> Free { get; }

    /// <summary>All that lies on the board or falls into it.</summary>
    public HashSet<Element> Elements { get; } = [];

    public HashSet<Element> Dropped { get; }

    /// <summary>The elements, with each variant as what it is a variant of.</summary>
    public HashSet<Element> Kinds { get; }

    public IEnumerable<Element> Obstacles => Kinds.Where(kind => kind.IsObstacle);

    public HashSet<TargetType> Targets { get; }

    /// <summary>Whether it has other gravity or teleporters.</summary>
    public bool HasOtherFlow { get; }

    public bool IsFeast => Specials >= SpecialsOfFeast;

    public int Specials { get; private set; }

    /// <summary>A guess at the work that its obstacles make, in hits on crates.</summary>
    public double Work { get; private set; }

    /// <summary>The shape of its board as a text.</summary>
    public string Outline => field ??= Draw(cell => Board.Contains(cell) ? '.' : '-');

    /// <summary>The outline and in it the cells that hold any obstacle, whichever it is.</summary>
    public string GroundPlan => field ??= Draw(cell => _seen.ContainsKey(cell) ? '#' : Board.Contains(cell) ? '.' : '-');

    /// <summary>Whether outline and obstacles are mirrored or turned about the middle.</summary>
    public bool IsSymmetric => Twins.Any(twin => Board.All(cell => LooksAlike(cell, twin(cell))));

    /// <summary>The single obstacles and holes that have no like beside them and no twin.</summary>
    public IEnumerable<Cell> Strays => Cell.Grid(Box.width, Box.height, new(Box.x, Box.y))
        .Where(cell => Board.Contains(cell)
            ? _seen.TryGetValue(cell, out var kinds) && kinds.Any(kind => kind is { IsObstacle: true, Shape: not Shape.Way })
                && !cell.Around.Any(_seen.ContainsKey)
            : cell.Around.All(Board.Contains))
        .Where(cell => !Twins.Any(twin => LooksAlike(cell, twin(cell))));

    /// <summary>The cells in which kinds lie on each other. Many of them are hard to read.</summary>
    public int Stacked => _seen.Values.Count(kinds => kinds.Count(kind => !kinds.Any(other => other.Brings == kind.Name)) > 1);

    /// <summary>Whether an ice shell lies where nobody can tell it from the ground.</summary>
    public bool HidesShells => _seen.Values.Any(kinds => kinds.Contains(Campaign.Elements.IceShell) && kinds.Overlaps(LookLikeShells));

    public Drawing Drawing => field ??= new(_seen.SelectMany(it => it.Value, (it, kind) => (kind, it.Key)));

    LevelPrint Print => field ??= new(Level.col, Level.row, (layer, c, r) => Plain(Level.GetItemConfigInGird(layer, c, r)));

    /// <summary>A rope on a cell's right side belongs to the cell before its twin.</summary>
    LevelPrint MirroredPrint => field ??= new(Level.col, Level.row, (layer, c, r) =>
        Plain(Level.GetItemConfigInGird(layer, Level.col - (layer == itemDataType.ropeVertical ? 2 : 1) - c, r)));

    (int x, int y, int width, int height) Box =>
        ((int)Level.visibleBox.x, (int)Level.visibleBox.y, (int)Level.visibleBox.width, (int)Level.visibleBox.height);

    Func<Cell, Cell>[] Twins =>
        [cell => cell with { C = Across(cell) }, cell => cell with { R = Over(cell) }, cell => new(Across(cell), Over(cell))];

    /// <summary>The greater of the similarities with this one as it is, and mirrored.</summary>
    public double SimilarityTo(LevelFacts other) =>
        Math.Max(LevelSimilarToCheck.GetSimilar(Print, other.Print), LevelSimilarToCheck.GetSimilar(MirroredPrint, other.Print));

    /// <summary>Jewels of a fixed colour are read as random ones, or any two painted boards would differ.</summary>
    static N_ItemConfig? Plain(N_ItemConfig? item) =>
        item is { dataType: itemDataType.middileJewel, lev: 0 } && GameEnumFunc.IsJewel(item.itemType)
            ? N_ItemConfigs.Instance.GetItemConfig(GameDefine.RANDOM_JEWEL_ID) : item;

    static bool IsPiece(N_ItemConfig item) => GameEnumFunc.IsJewel(item.itemType) || item.itemType == itemType.WIND_MILL;

    int Across(Cell cell) => 2 * Box.x + Box.width - 1 - cell.C;

    int Over(Cell cell) => 2 * Box.y + Box.height - 1 - cell.R;

    N_ItemConfig? At(itemDataType layer, Cell cell) => Level.GetItemConfigInGird(layer, cell.C, cell.R);

    string Draw(Func<Cell, char> sign) => BoardText.Draw(Box.width, Box.height, (c, r) => sign(new(Box.x + c, Box.y + r)));

    bool LooksAlike(Cell one, Cell other) =>
        Board.Contains(one) == Board.Contains(other)
            && (_seen.GetValueOrDefault(one) ?? []).SetEquals(_seen.GetValueOrDefault(other) ?? []);

    void Note(Element element, N_ItemConfig record, List<Cell> cells)
    {
        var strength = Math.Max(0, element.Ids.ToList().IndexOf(record.id)) + 1;
        Elements.Add(element);
        if (element == Campaign.Elements.Crate && strength > 1)
            Elements.Add(Campaign.Elements.StrongCrate);
        Specials += element.IsSpecial ? 1 : 0;
        Work += element.Work * (element.Shape == Shape.Way
            ? Level.jumpLineDict.Values.Sum(way => way.Count) / (2.0 * Level.jumpLineDict.Count) : strength);
        // Ropes lie between the cells.
        if (!element.IsObstacle || element.Shape == Shape.Edge)
            return;
        foreach (var cell in cells)
            (_seen.GetValueOrDefault(cell) ?? (_seen[cell] = [])).Add(element.Kind);
    }
}
