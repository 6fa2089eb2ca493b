using Cell = (int Column, int Row);

/// <summary>The steps of every lesson, by level. The director plays them; the content check, the tests and the gallery read them too.</summary>
/// <remarks>Some levels show the texts of another level's keys.</remarks>
public static class LessonScripts
{
    /// <summary>The lessons in the window before a level.</summary>
    public static readonly IReadOnlyDictionary<int, LessonStep> OnMap = new Dictionary<int, LessonStep>
    {
        [19] = StartBooster("19_1", propsType.linePre) with { Slot = 0, HandOffset = new(1, -1) },
        [24] = StartBooster("24_1", propsType.windMillPre) with { Slot = 1, HandOffset = new(0.7f, -0.9f) },
        [28] = StartBooster("28_1", propsType.doubleMissilePre) with { Slot = 2, HandOffset = new(0.6f, -0.8f) },
    };

    /// <summary>The lessons on the board.</summary>
    public static readonly IReadOnlyDictionary<int, IReadOnlyList<LessonStep>> InLevel = new Dictionary<int, IReadOnlyList<LessonStep>>
    {
        [1] = [Swap("1_3", 0.38f, (4, 5), (3, 5), (3, 4), (3, 3)) with { Pause = 0.5f }, Target("1_4", 0.75f)],
        [2] =
        [
            Swap("2_3", 0.45f, (4, 5), (4, 4), (2, 4), (3, 4), (5, 4)),
            Swap("2_4", 0.38f, (4, 4), (4, 3), (3, 3), (5, 3)) with { Sounds = 0 },
        ],
        [3] =
        [
            Swap("4_3", 0.45f, (3, 4), (4, 4), (4, 5), (4, 6), (5, 4), (6, 4)),
            Swap("4_4", 0.38f, (4, 4), (4, 3), (3, 3), (2, 3)) with { Sounds = 0 },
        ],
        [4] =
        [
            Swap("3_3", 0.4f, (5, 3), (4, 3), (3, 3), (3, 4), (4, 4)),
            Swap("3_4", 0.34f, (4, 3), (4, 2), (5, 2), (6, 2)) with { Sounds = 0, HintFollows = true },
        ],
        [5] =
        [
            Swap("5_1", 0.4f, (5, 5), (4, 5), (4, 7), (4, 6), (4, 4), (4, 3)),
            Swap("5_4", 0.38f, (4, 3), (5, 3)) with { Sounds = 0, HintFollows = true },
        ],
        [6] = [Message("6_3", 0.44f, Box(0, 8, 0, 4)), Wordless((4, 6), (4, 5), (3, 5), (5, 5)) with { HintFollows = true }],
        [8] =
        [
            Message("7_1", 0.54f, Box(0, 8, 6, 6)),
            Swap("8_2", 0.54f, (3, 7), (4, 7)) with { Sounds = 0 },
        ],
        [9] =
        [
            Icon("9_1", propsType.hitOne) with { ShowsSkip = false, Reports = (1, 0) },
            new(StepKind.BoosterOnPiece, "9_2", 0.4f) { Pieces = [(4, 5)], ShowsSkip = false, Reports = (2, 0), Lull = 0.5f },
            Swap("9_4", 0.4f, (4, 5), (4, 4)) with { ShowsSkip = false, Reports = (3, 4) },
        ],
        [11] = [TargetFirst("11_1", 0.78f), Swap("11_2", 0.4f, (4, 5), (4, 4), (3, 5), (3, 4), (5, 5), (5, 4)) with { Part = 1 }],
        [13] = [Swap("13_1", 0.36f, (4, 5), (4, 4))],
        [14] =
        [
            Icon("14_1", propsType.hitCross) with { Sounds = 2 },
            new(StepKind.BoosterOnBlock, "14_2", 0.4f) { Pieces = [(4, 4)], Sounds = 0, Dims = false },
        ],
        [15] = [TargetFirst("81_1", 0.7f), Timed("81_2", 0.25f, [.. Box(2, 3, 4, 5), .. Box(5, 6, 4, 5), .. Box(2, 3, 1, 2), .. Box(5, 6, 1, 2)])],
        [21] =
        [
            Message("141_2", 0.38f, [(0, 4), .. Box(0, 8, 5, 5), (8, 6)]),
            Swap("141_1", 0.31f, (1, 3), (1, 4), (2, 4), (3, 4)) with { Sounds = 0 },
        ],
        [25] =
        [
            Wordless((4, 7), (4, 6), (2, 7), (3, 7), (5, 7), (6, 7), (2, 6), (3, 6), (5, 6), (6, 6)) with { ShowsSkip = false, Pause = 0.15f },
            Wordless((4, 7), (4, 6)) with { ShowsSkip = false },
        ],
        [26] = [Swap("26_1", 0.46f, (2, 6), (3, 6), (3, 7), (3, 5))],
        [31] =
        [
            Swap("31_2", 0.4f, (4, 6), (4, 5), (3, 5), (5, 5), (6, 5)) with { Opened = Box(3, 6, 4, 4), Pause = 0.3f },
            Swap("31_3", 0.4f, (4, 5), (4, 4)),
        ],
        [33] =
        [
            Icon("33_1", propsType.glove) with { ShowsSkip = false, Reports = (1, 0) },
            Swap("33_2", 0.46f, (4, 7), (4, 8), (4, 7), (4, 8)) with { Sounds = 0, Dims = false, ShowsSkip = false },
        ],
        [35] = [Swap("35_1", 0.54f, (5, 8), (4, 8), (4, 7), (4, 6))],
        [38] = [Icon("38_1", propsType.reset) with { HintFollows = true }],
        [41] = [Swap("41_3", 0.42f, (3, 6), (3, 5), (2, 5), (4, 5), (5, 5)) with { Opened = Box(2, 5, 4, 4) }],
        [51] = [Swap("181_1", 0.36f, (4, 7), (4, 6), (3, 6), (5, 6)) with { Opened = [.. Box(2, 3, 3, 5), .. Box(5, 6, 3, 5)] }],
        [61] = [Swap("61_1", 0.38f, (2, 5), (3, 5), (3, 6), (3, 4)) with { Opened = Box(4, 4, 3, 5) }],
        [81] =
        [
            Swap("15_1", 0.4f, (3, 5), (3, 4), (2, 4), (4, 4), (5, 4)) with
            {
                Opened = [(1, 8), (3, 8), (5, 8), (7, 8), (3, 7), (3, 6)], Arrow = (3, 7),
            },
        ],
        [101] = [Swap("101_1", 0.6f, (4, 8), (4, 7), (3, 7), (5, 7))],
        [121] = [Swap("121_1", 0.46f, (4, 5), (4, 6), (4, 7), (4, 8))],
        [141] =
        [
            Swap("21_1", 0.37f, (3, 5), (4, 5), (4, 6), (4, 7)),
            Timed("21_2", 0.37f, [(0, 2), (0, 3), .. Box(0, 8, 4, 4), (8, 5), (8, 6)]) with { Sounds = 0 },
        ],
        [161] = [Swap("161_1", 0.41f, (4, 6), (4, 5)) with { Opened = [.. Box(0, 8, 7, 8), (3, 5), (5, 5)] }],
        [181] = [TargetFirst("41_1", 0.68f), Swap("41_2", 0.36f, (5, 4), (4, 4), (4, 6), (4, 5), (4, 3))],
        [201] = [Swap("201_1", 0.38f, (4, 6), (4, 5), (3, 5), (5, 5)) with { Opened = Box(3, 4, 2, 4) }],
        [221] = [Swap("221_1", 0.42f, (3, 5), (3, 4), (2, 4), (4, 4)) with { Opened = Box(1, 6, 3, 3) }],
        [241] = [Message("241_1", 0.48f, Box(4, 4, 0, 8))],
        [261] = [Message("261_1", 0.39f, [.. Box(2, 6, 2, 6).Except(Box(3, 5, 3, 5))])],
        [281] = ThenTarget(Swap("281_1", 0.5f, (3, 6), (3, 5), (4, 5), (5, 5)) with { Opened = [(4, 4)] }, "281_2"),
        [301] = [Timed("71_1", 0.66f, Box(1, 2, 2, 3))],
        [321] = ThenTarget(Swap("321_1", 0.36f, (4, 5), (4, 4), (3, 4), (5, 4)) with { Opened = [(4, 3), (1, 3), (7, 3)] }, "321_2"),
        [361] = [Message("361_1", 0.6f, [.. Box(1, 2, 1, 2), .. Box(6, 7, 1, 2)])],
        [401] = ThenTarget(Swap("401_1", 0.45f, (2, 6), (2, 5), (1, 5), (3, 5)), "401_2", slot: 1),
        [402] = [Swap("402_1", 0.55f, (3, 8), (3, 7), (2, 7), (4, 7)) with { Opened = [(1, 7)] }],
        [441] = ThenTarget(Swap("441_1", 0.5f, (1, 7), (1, 6), (2, 6), (3, 6)), "441_2"),
        [442] = [Swap("442_1", 0.4f, (3, 4), (3, 5), (4, 5), (5, 5)) with { Opened = [(4, 4)] }],
        [481] = [Swap("481_1", 0.4f, (3, 6), (3, 5), (2, 6), (2, 5), (2, 4), (3, 4), (4, 6), (4, 5), (4, 4))],
        [561] = [Message("561_1", 0.6f, Box(2, 5, 0, 8))],
        [641] =
        [
            Swap("641_1", 0.5f, (3, 7), (3, 6), (2, 6), (4, 6)) with { Opened = [.. Box(0, 6, 5, 5), .. Box(0, 6, 3, 3), .. Box(0, 6, 1, 1)] },
        ],
        [721] = ThenTarget(
            Swap("721_1", 0.35f, (4, 5), (4, 4)) with { Opened = [.. Box(2, 3, 4, 5), .. Box(5, 6, 4, 5), .. Box(2, 6, 3, 3)] }, "721_2", slot: 1),
        [801] = [Swap("801_1", 0.45f, (4, 8), (4, 7), (5, 7), (6, 7)) with { Opened = Box(4, 5, 5, 6) }],
        [901] =
        [
            Swap("901_1", 0.45f, (3, 6), (4, 6), (3, 5), (3, 7), (4, 5), (4, 7)) with { Opened = [.. Box(1, 2, 6, 7), .. Box(5, 6, 6, 7)] },
        ],
        [1001] =
        [
            MessageFirst("1001_1", 0.4f, [.. Box(0, 2, 0, 2), .. Box(3, 5, 4, 6), .. Box(6, 8, 0, 2)]),
            Swap("1001_2", 0.35f, (6, 4), (6, 3), (5, 3), (7, 3)) with { Opened = Box(3, 5, 4, 6), Part = 1 },
        ],
        [1101] = [MessageFirst("1101_1", 0.76f, Box(0, 8, 1, 5)), Swap("1101_2", 0.5f, (5, 7), (5, 6), (4, 6), (6, 6)) with { Part = 1 }],
        [1151] = [Swap("1151_1", 0.8f, (2, 6), (2, 5), (1, 5), (3, 5), (4, 5)) with { Opened = Box(0, 8, 1, 4) }],
        [1201] = [Message("1201_1", 0.76f, [(0, 2), (0, 5), (2, 0), (6, 0), (8, 2), (8, 5)])],
        [1301] = [Message("1301_1", 0.76f, [.. Box(0, 8, 5, 5), .. Box(0, 0, 6, 9), .. Box(8, 8, 6, 9)])],
        [1401] = [Message("1401_1", 0.6f, [.. Box(3, 5, 3, 8), .. Box(0, 8, 0, 2)])],
        [1501] = [Message("1501_1", 0.5f, Box(2, 6, 0, 8))],
    };

    static LessonStep Swap(string key, float height, params Cell[] pieces) => new(StepKind.Swap, key, height) { Pieces = pieces };

    static LessonStep Wordless(params Cell[] pieces) => Swap("", 0, pieces) with { Sounds = 0 };

    static LessonStep Message(string key, float height, Cell[] opened) => new(StepKind.Message, key, height) { Opened = opened };

    static LessonStep MessageFirst(string key, float height, Cell[] opened) => Message(key, height, opened) with { Pause = 0.5f };

    static LessonStep Timed(string key, float height, Cell[] opened) => new(StepKind.TimedMessage, key, height) { Opened = opened };

    static LessonStep Target(string key, float height) => new(StepKind.Target, key, height);

    static LessonStep TargetFirst(string key, float height) => Target(key, height) with { Pause = 0.5f };

    static LessonStep[] ThenTarget(LessonStep swap, string key, int slot = 0) =>
        [swap with { Pause = 0.5f }, Target(key, 0.75f) with { Slot = slot, Part = 1 }];

    static LessonStep Icon(string key, propsType booster) => new(StepKind.BoosterIcon, key, 0.36f) { Booster = booster };

    static LessonStep StartBooster(string key, propsType booster) =>
        new(StepKind.StartBooster, key, 0.23f) { Booster = booster, Dims = false, ShowsSkip = false };

    /// <summary>All cells from one column to another, and from one row to another.</summary>
    static Cell[] Box(int left, int right, int bottom, int top) =>
        [.. from row in Enumerable.Range(bottom, top - bottom + 1) from column in Enumerable.Range(left, right - left + 1) select (column, row)];
}
