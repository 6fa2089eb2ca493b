using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>Reads and draws boards as text: a letter a cell, a block a layer, the top row first, blanks as you like.</summary>
/// <remarks>
/// The first block is the board: - is a hole, . a random jewel, _ an empty cell, a letter a piece.
/// Further blocks begin with the name of their layer and a colon; there . means that nothing changes.
/// Arrows (v ^ &lt; &gt;) stand for gravity and belts, and show how a piece comes into the cell: a corner has the arrow of the cell before it. Teleporters share a letter: small where pieces vanish, capital where they come out.
/// </remarks>
public static class BoardText
{
    const char Hole = '-', Random = '.', Empty = '_';
    const int HoleId = 1, SpawnerId = 133, EntranceId = 1740, ExitId = 1741;

    /// <summary>The pieces that have a letter.</summary>
    static readonly (char Letter, int Id)[] Pieces =
    [
        ('r', 10), ('g', 11), ('b', 12), ('p', 13), ('y', 14), ('o', 15),
        ('w', 100), ('c', 140), ('s', 110), ('e', 128),
    ];

    static readonly string Arrows = "v^<>";

    public static N_LevelConfig Read(string text, int id = 1)
    {
        var blocks = text.ReplaceLineEndings("\n").Split("\n\n", StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        var board = Rows(blocks[0]);
        var level = new N_LevelConfig(id, board[0].Length, board.Length);
        Fill(level, board, (c, r, letter) => SetPiece(level, c, r, letter));
        foreach (var block in blocks.AsSpan(1))
        {
            var colon = block.IndexOf(':');
            var layer = Enum.Parse<itemDataType>(block[..colon]);
            Fill(level, Rows(block[(colon + 1)..]), (c, r, letter) => SetLayer(level, layer, c, r, letter));
        }

        level.InitVisibleBox();
        return level;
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
                level.SetBackgroundGird(c, r, itemDataType.fixBackground, N_ItemConfigs.Instance.GetItemConfig(HoleId)!);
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
                level.SetItemId(c, r, layer, 1501 + Arrows.IndexOf(letter));
                break;
            case itemDataType.drop:
                level.SetItemId(c, r, layer, SpawnerId);
                break;
            case itemDataType.trans:
                level.SetItemId(c, r, layer, char.IsLower(letter) ? EntranceId : ExitId);
                var settings = new Teleporterconf { id = char.ToLowerInvariant(letter) - 'a' };
                settings.SetPos(c, r, new(1, 1));
                level.GetItemConfigInGird(layer, c, r)!.dynamicValue = settings;
                break;
            default:
                throw new FormatException($"The layer {layer} has no letters.");
        }
    }
}
