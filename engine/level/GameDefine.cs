using System.Collections.Frozen;
using System.Collections.Immutable;

namespace VoZurovaRevevo;

/// <summary>The numbers that the whole engine agrees on. Row 0 is the bottom row of a board.</summary>
public static class GameDefine
{
    /// <summary>Columns and rows of every working grid; a level may use fewer.</summary>
    public const int CACHE_COL = 9, CACHE_ROW = 20;

    /// <summary>A level with more rows is edited screen by screen.</summary>
    public const int MAX_SINGLE_ROW = 11;

    /// <summary>A level stores a target as this plus its <see cref="TargetType"/>.</summary>
    public const int TARGET_ID_OFFSET = 10000;

    /// <summary>The layout in which level files are written.</summary>
    public const int CONFIG_FORMAT_VERSION = 2;

    /// <summary>Jump lines are numbered from 1 to this; the squirrel runs along the last.</summary>
    public const int JUMPLINE_COUNT = 5, DOG_INDEX = 5;

    /// <summary>Elements of the catalogue. <see cref="ItemConfigRule"/> holds it to them.</summary>
    public const int HOLE_ID = 1, ORDINARY_CELL_ID = 4, RANDOM_JEWEL_ID = 105, SPAWNER_ID = 133;

    /// <inheritdoc cref="HOLE_ID"/>
    public const int TELEPORTER_ENTRANCE_ID = 1740, TELEPORTER_EXIT_ID = 1741, BELT_DOWN_ID = 1501;

    public const int JUMPITEMID_DEFAULT = 1101;
    public const int GRAVITY_DOWN_ID = 1401;
    public const int SEWAGE_ID = 1770;

    /// <summary>Reports add this to the id of an item that was granted for a limited time.</summary>
    public const int TIMELIMIT_ITEM_ID_OFFSET = 1000;

    public const string EDITOR_DEFAULT_ICON = "Tool/NIcon/default.png";

    /// <summary>The colours that fall while a won level plays out; orange is not among them.</summary>
    public static readonly ImmutableArray<jewelColor> FIVE_COLOR_JEWEL_LIST =
        [jewelColor.red, jewelColor.green, jewelColor.blue, jewelColor.pink, jewelColor.yellow];

    /// <inheritdoc cref="FIVE_COLOR_JEWEL_LIST"/>
    public static readonly FrozenDictionary<jewelColor, bool> FIVE_COLOR_JEWEL =
        FIVE_COLOR_JEWEL_LIST.ToFrozenDictionary(color => color, _ => true);

    /// <summary>The four sides of a cell.</summary>
    public static readonly ImmutableArray<(int Dx, int Dy)> NEIGHBOR_OFFSET = [(-1, 0), (1, 0), (0, 1), (0, -1)];

    /// <summary>All eight cells around a cell, the sides first.</summary>
    public static readonly ImmutableArray<(int Dx, int Dy)> NEIGHBOR_OFFSET_9 =
        [(-1, 0), (1, 0), (0, 1), (0, -1), (1, 1), (-1, 1), (-1, -1), (1, -1)];

    /// <summary>The cells that a bomb hits, its own among them.</summary>
    public static readonly ImmutableArray<(int Dx, int Dy)> BOOB_EFFECT_OFFSET =
    [
        (0, 2),
        (-1, 1), (0, 1), (1, 1),
        (-2, 0), (-1, 0), (0, 0), (1, 0), (2, 0),
        (-1, -1), (0, -1), (1, -1),
        (0, -2),
    ];

    /// <summary>For each 2 x 2 square that a jewel can be part of, the three other cells.</summary>
    public static readonly ImmutableArray<ImmutableArray<(int Dx, int Dy)>> JEWEL_MATCH =
    [
        [(-1, 0), (-1, -1), (0, -1)],
        [(1, 0), (1, 1), (0, 1)],
        [(-1, 0), (-1, 1), (0, 1)],
        [(1, 0), (1, -1), (0, -1)],
    ];

    public static readonly ImmutableArray<FootprintCell> SNAKE3_BLOCK_COORDS =
        [new(0, 0, 301), new(1, 0, 302), new(0, 1, 302), new(1, 1, 302), new(0, 2, 302), new(1, 2, 302)];

    public static readonly ImmutableArray<FootprintCell> SNAKE2_BLOCK_COORDS =
        [new(0, 0, 301), new(1, 0, 302), new(0, 1, 302), new(1, 1, 302)];

    public static readonly ImmutableArray<FootprintCell> SNAKE1_BLOCK_COORDS = [new(0, 0, 301), new(1, 0, 302)];

    public static readonly ImmutableArray<FootprintCell> BIGWINDMILL_BLOCK_COORDS =
        [new(0, 0, 1880), new(1, 0, 1881), new(0, 1, 1881), new(1, 1, 1881)];
}
