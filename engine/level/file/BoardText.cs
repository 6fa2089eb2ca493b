namespace VoZurovaRevevo.Triple;

/// <summary>Reads and draws boards as text: a letter a cell, a block a layer, the top row first, blanks as you like.</summary>
/// <remarks>
/// The first block is the board: - is a hole, . a random jewel, _ an empty cell, a letter a piece.
/// Further blocks begin with the name of their layer and a colon; there . means that nothing changes.
/// Arrows (v ^ &lt; &gt;) stand for gravity and belts, and show how a piece comes into the cell: a corner has the arrow of the cell before it. Teleporters share a letter: small where pieces vanish, capital where they come out.
/// <para>
/// Any other element gets a letter in the block "legend:", in lines such as <c>K 250 v1=5</c> (see <see cref="ElementText"/>). The letter stands
/// in the element's own cell; the others that it takes are filled by themselves, and may be drawn as +.
/// "targets: Gem 5, red 20" tells what the level asks for, "screens: 0-8 9-17" the parts of a tall one.
/// </para>
/// </remarks>
public static partial class BoardText
{
    const char Hole = '-', Random = '.', Empty = '_', Taken = '+';
    const string Legend = "legend", Targets = "targets", Screens = "screens";

    /// <summary>The pieces that have a letter.</summary>
    static readonly (char Letter, int Id)[] Pieces =
    [
        ('r', 10), ('g', 11), ('b', 12), ('p', 13), ('y', 14), ('o', 15),
        ('w', 100), ('c', 140), ('s', 110), ('e', 128),
    ];

    internal const string Arrows = "v^<>";

    public static N_LevelConfig Read(string text, int id = 1)
    {
        var blocks = text.ReplaceLineEndings("\n").Split("\n\n", StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        var board = Rows(blocks[0]);
        var level = new N_LevelConfig(id, board[0].Length, board.Length);
        var named = blocks[1..].Select(block => block.Split(':', 2, StringSplitOptions.TrimEntries)).ToLookup(block => block[0], block => block[^1]);
        var legend = named[Legend].SelectMany(block => block.Split('\n', StringSplitOptions.TrimEntries)).ToDictionary(line => line[0], line => new ElementText(line[1..]));
        var elements = new List<(ElementText Element, int Column, int Row)>();
        Fill(level, board, (c, r, letter) =>
        {
            if (!IsElement(c, r, letter))
                SetPiece(level, c, r, letter);
        });
        foreach (var block in named.Where(block => block.Key is not (Legend or Targets or Screens)))
        {
            var layer = Enum.Parse<itemDataType>(block.Key);
            Fill(level, Rows(block.Single()), (c, r, letter) =>
            {
                if (!IsElement(c, r, letter, layer))
                    SetLayer(level, layer, c, r, letter);
            });
        }

        // Last, for they fill cells that were drawn as something else.
        foreach (var (element, c, r) in elements)
            element.Put(level, c, r);
        foreach (var list in named[Targets])
            ReadTargets(level, list);
        foreach (var rows in named[Screens].SelectMany(list => list.Split(' ')).Select(part => Array.ConvertAll(part.Split('-'), int.Parse)))
            level.mulDisplayInfo.Add(new MulDisplayInfo(rows[0], rows[1], MulDisplayInfo.mulDisplayType.mine));
        level.InitVisibleBox();
        return level;

        bool IsElement(int c, int r, char letter, itemDataType? layer = null)
        {
            if (!legend.TryGetValue(letter, out var element) || (layer is not null && element.Layer != layer))
                return letter == Taken;
            elements.Add((element, c, r));
            return true;
        }
    }

    /// <summary>Draws a board with one letter for each cell.</summary>
    public static string Draw(int cols, int rows, Func<int, int, char> letter)
    {
        var lines = new string[rows];
        for (var r = 0; r < rows; r++)
        {
            var line = new char[cols];
            for (var c = 0; c < cols; c++)
                line[c] = letter(c, r);
            lines[rows - 1 - r] = string.Join(' ', line);
        }

        return string.Join('\n', lines);
    }

    /// <summary>Draws the pieces that a level begins with.</summary>
    public static string Draw(N_LevelConfig level) => Draw(level.col, level.row, (c, r) =>
    {
        if (!level.IsBoardCell(c, r))
            return Hole;
        if (level.GetItemConfigInGird(itemDataType.middileJewel, c, r) is not { } item)
            return Empty;
        foreach (var (letter, itemId) in Pieces)
            if (itemId == item.id)
                return letter;
        return item.itemType == itemType.RANDOM_COLOR ? Random : '?';
    });

    static void ReadTargets(N_LevelConfig level, string list)
    {
        foreach (var words in list.Split(',', StringSplitOptions.TrimEntries).Select(target => target.Split(' ')))
            level.targetList.Add(new N_TargetConfig(GameDefine.TARGET_ID_OFFSET + (int)Enum.Parse<TargetType>(words[0]), int.Parse(words[1])));
        level.CheckTarget();
    }

    static string[] Rows(string block) =>
        [.. block.Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line => line.Replace(" ", "")).Where(line => line.Length > 0)];

    static void Fill(N_LevelConfig level, string[] rows, Action<int, int, char> set)
    {
        if (rows.Length != level.row || rows.Any(row => row.Length != level.col))
            throw new FormatException($"A block is not {level.col} x {level.row} cells:\n{string.Join('\n', rows)}");
        for (var r = 0; r < rows.Length; r++)
            for (var c = 0; c < level.col; c++)
                set(c, r, rows[rows.Length - 1 - r][c]);
    }

    static void SetPiece(N_LevelConfig level, int c, int r, char letter)
    {
        switch (letter)
        {
            case Random:
                break;
            case Hole:
                level.SetBackgroundGird(c, r, itemDataType.fixBackground, N_ItemConfigs.Instance.GetItemConfig(GameDefine.HOLE_ID)!);
                break;
            case Empty:
                level.SetItemId(c, r, itemDataType.middileJewel, -1);
                break;
            default:
                level.SetItemId(c, r, itemDataType.middileJewel, PieceOf(letter));
                break;
        }
    }

    static int PieceOf(char letter)
    {
        foreach (var (known, itemId) in Pieces)
            if (known == letter)
                return itemId;
        throw new FormatException($"No piece has the letter {letter}.");
    }

    static void SetLayer(N_LevelConfig level, itemDataType layer, int c, int r, char letter)
    {
        if (letter is Random or Hole)
            return;
        switch (layer)
        {
            case itemDataType.gravity:
                level.SetItemId(c, r, layer, GameDefine.GRAVITY_DOWN_ID + Arrows.IndexOf(letter));
                break;
            case itemDataType.conveyor:
                level.SetItemId(c, r, layer, GameDefine.BELT_DOWN_ID + Arrows.IndexOf(letter));
                break;
            case itemDataType.drop:
                level.SetItemId(c, r, layer, GameDefine.SPAWNER_ID);
                break;
            case itemDataType.trans:
                level.SetItemId(c, r, layer, char.IsLower(letter) ? GameDefine.TELEPORTER_ENTRANCE_ID : GameDefine.TELEPORTER_EXIT_ID);
                var settings = new Teleporterconf { id = char.ToLowerInvariant(letter) - 'a' };
                settings.SetPos(c, r, new(1, 1));
                level.GetItemConfigInGird(layer, c, r)!.dynamicValue = settings;
                break;
            default:
                throw new FormatException($"The layer {layer} has no letters.");
        }
    }
}
