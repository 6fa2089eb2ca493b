namespace ZintaroTools.Campaign;

/// <summary>Makes the level of a recipe.</summary>
/// <remarks>Layouts have their pieces fall down. Cells are turned when something is put on them, so big elements stay upright.</remarks>
public sealed partial class BoardBuilder
{
    /// <summary>The extra value of a cell's arrow that says whether eggs leave there.</summary>
    const int ExitFlag = 2;

    /// <summary>Until it is tuned.</summary>
    static readonly LevelPropertyInfo Untuned = new(0, 10_000, 15_000, 25, 21, 17, default);

    readonly Recipe _recipe;
    readonly Layout _layout;
    readonly N_LevelConfig _level;

    /// <summary>In turned cells.</summary>
    readonly HashSet<(itemDataType Layer, Cell Cell)> _taken = [];

    BoardBuilder(Recipe recipe)
    {
        _recipe = recipe;
        _layout = recipe.Layout;
        var (columns, rows) = (Outline.Columns, Outline.Rows);
        _level = IsSideways ? new(recipe.Place.Number, rows, columns) : new(recipe.Place.Number, columns, rows);
    }

    Outline Outline => _layout.Outline;

    bool IsSideways => _recipe.Turning is Turning.Left or Turning.Right;

    /// <exception cref="MisfitException">An element can't lie in the cells of its slot.</exception>
    public static N_LevelConfig Build(Recipe recipe) => new BoardBuilder(recipe).Build();

    N_LevelConfig Build()
    {
        LayGround();
        foreach (var (cell, step) in _layout.Belt)
            Put($"{Elements.Belt.Ids[0] + (int)TurnStep(step).Direction}", Turn(cell));
        // Drawn slots come before the zones, which go round them. What needs a jewel in its cell comes last, when all else stands.
        var filled = _layout.Motif.Slots.Where(slot => _recipe.Fillings.ContainsKey(slot.Letter));
        foreach (var slot in filled.OrderBy(slot => _recipe.Fillings[slot.Letter].Element.HoldsJewel)
            .ThenBy(slot => slot.Zone != Slot.Zones.Drawn))
            Fill(slot, _recipe.Fillings[slot.Letter]);
        FreezePenguins();
        foreach (var cell in _layout.Drawn(MotifDrawing.Dry).Select(Turn).Where(IsBare))
            _level.SetItemId(cell.C, cell.R, itemDataType.middileJewel, -1);
        if (_recipe.Place.IsFeast)
            LayFeast();
        if (!Outline.Tags.Contains(Outline.Slides))
            OpenToTheSky();

        SetTargets();
        SetColours();
        _level.baseConfig.Tune(Untuned with { difficulty = _recipe.Place.Difficulty });
        return _level;
    }

    Cell Turn(Cell cell) => _recipe.Turning switch
    {
        Turning.Up => new(cell.C, Outline.Rows - 1 - cell.R),
        Turning.Left => new(cell.R, cell.C),
        Turning.Right => new(Outline.Rows - 1 - cell.R, cell.C),
        _ => cell,
    };

    Cell TurnStep(Cell step) => Turn(step) - Turn(default);

    void LayGround()
    {
        foreach (var cell in Cell.Grid(Outline.Columns, Outline.Rows))
        {
            var (c, r) = Turn(cell);
            if (_layout.Board.Contains(cell))
                _level.SetItemId(c, r, itemDataType.gravity, GameDefine.GRAVITY_DOWN_ID + (int)TurnStep(Outline.Gravity[cell]).Direction);
            else
                foreach (var (layer, id) in (ReadOnlySpan<(itemDataType, int)>)
                    [(itemDataType.fixBackground, GameDefine.HOLE_ID), (itemDataType.middileJewel, -1), (itemDataType.gravity, -1)])
                    _level.SetItemId(c, r, layer, id);
        }

        foreach (var (cell, record, text) in Outline.Fixtures)
        {
            Put(text, Turn(cell));
            if (record.itemType == itemType.SPAWN)
                SpawnerAt(Turn(cell)).show = true;
        }

        _level.mulDisplayInfo.AddRange(
            Outline.Screens.Select(it => new MulDisplayInfo(it.Bottom, it.Top, MulDisplayInfo.mulDisplayType.mine)));
        _level.InitVisibleBox();
    }

    /// <summary>New pieces come only over the board's box. Where the outline dips below it, a hidden spawner lets them in.</summary>
    void OpenToTheSky()
    {
        foreach (var cell in _layout.Board)
        {
            // In a row that two screens share, a spawner would stand in the middle of the upper one.
            var screens = Outline.Screens.Where(screen => cell.R >= screen.Bottom && cell.R <= screen.Top);
            if (screens.DefaultIfEmpty((0, Outline.Rows - 1)).ToList() is not [var (bottom, top)])
                continue;
            var step = Outline.Gravity[cell];
            var sky = new List<Cell>();
            for (var at = cell - step; at.C >= 0 && at.C < Outline.Columns && at.R >= bottom && at.R <= top; at -= step)
                sky.Add(at);
            if (sky.Count > 0 && !sky.Exists(_layout.Board.Contains) && !IsTeleporterExit(cell))
                SpawnerAt(Turn(cell));
        }
    }

    bool IsTeleporterExit(Cell cell) =>
        Outline.Fixtures.Exists(it => it.Cell == cell && it.Record is { itemType: itemType.TELEPORTER, lev: > 0 });

    SpawnConfig SpawnerAt(Cell cell)
    {
        if (_level.GetItemConfigInGird(itemDataType.drop, cell.C, cell.R) is null)
            _level.SetItemId(cell.C, cell.R, itemDataType.drop, GameDefine.SPAWNER_ID);
        var spawner = _level.GetItemConfigInGird(itemDataType.drop, cell.C, cell.R)!.spawnConfig;
        (spawner.col, spawner.row) = cell;
        return _level.spawnConfigDict[Utils.Coordinate2Int(cell.C, cell.R)] = spawner;
    }

    /// <summary>Whether nothing was put in the place of the cell's jewel.</summary>
    bool IsBare(Cell cell) => !_taken.Contains((itemDataType.middileJewel, cell));

    /// <param name="text">An <see cref="ElementText"/>.</param>
    void Put(string text, Cell cell)
    {
        var element = new ElementText(text);
        foreach (var part in element.Footprint)
            if (!_taken.Add((element.Layer, cell + new Cell(part.Dx, part.Dy))))
                throw new MisfitException($"{Elements.Of(element.Record)} lies on another element of its layer");
        element.Put(_level, cell.C, cell.R);
    }

    /// <summary>A ring of specials about the middle, unless the motif has brought enough.</summary>
    void LayFeast()
    {
        if (PlacedElement.All(_level).Count(placed => Elements.Of(placed.Record) is { IsSpecial: true }) >= LevelFacts.SpecialsOfFeast)
            return;
        var covered = _taken.Where(it => it.Layer is itemDataType.topJewel or itemDataType.cover or itemDataType.jewelDecorate)
            .Select(it => it.Cell);
        var shut = covered.Concat(_layout.Drawn(MotifDrawing.Dry).Concat(WayCells).Select(Turn)).ToHashSet();
        var rings = _layout.Field.Where(cell => IsBare(Turn(cell)) && !shut.Contains(Turn(cell)))
            .GroupBy(cell => FromMiddleColumn(cell) + Math.Abs(2 * cell.R - (Outline.MotifRows - 1)) / 2)
            .Where(ring => ring.Count() is >= LevelFacts.SpecialsOfFeast and <= 2 * LevelFacts.SpecialsOfFeast)
            .OrderBy(ring => ring.Key).Take(2).ToList();
        if (rings.Count == 0)
            throw new MisfitException("there is no room for the specials of a feast");

        var specials = Elements.All.Where(element => element.IsSpecial && element.First < _recipe.Place.Number
            && element.Name != "windmill").ToList();
        foreach (var cell in rings[_recipe.Flavour % rings.Count])
            Put($"{specials[(_recipe.Flavour / rings.Count + FromMiddleColumn(cell) % 2) % specials.Count].Ids[0]}", Turn(cell));
    }

    int FromMiddleColumn(Cell cell) => Math.Abs(2 * cell.C - (Outline.Columns - 1)) / 2;

    void SetColours()
    {
        var settings = _level.baseConfig;
        settings.jewelTypes = _recipe.Colours.Count;
        for (var colour = jewelColor.red; colour < jewelColor.COUNT; colour++)
        {
            settings.jewelCanBeDrop[colour] = _recipe.Colours.Contains(colour);
            settings.ProbabilityOfJewelDrop[colour] = settings.jewelCanBeDrop[colour] ? N_LevBaseConfig.UsualWeight : 0;
        }
    }
}
