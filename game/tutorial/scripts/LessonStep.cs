/// <summary>One step of a lesson. Cells are (column, row), row 0 at the bottom.</summary>
/// <param name="Key">The row of the guide table that the bubble shows; empty for a step without a bubble.</param>
/// <param name="Height">Where the bubble stands, as a share of the screen's height.</param>
public sealed record LessonStep(StepKind Kind, string Key, float Height)
{
    /// <summary>Of a swap: the piece to move, its partner, then the rest of the match. Of a booster: the cell that it hits.</summary>
    public IReadOnlyList<(int Column, int Row)> Pieces { get; init; } = [];

    /// <summary>Further cells that stay lit.</summary>
    public IReadOnlyList<(int Column, int Row)> Opened { get; init; } = [];

    /// <summary>The piece on which an arrow points down.</summary>
    public (int Column, int Row)? Arrow { get; init; }

    /// <summary>The booster that the hand taps.</summary>
    public propsType Booster { get; init; } = propsType.none;

    /// <summary>Which of the header's targets, or of the window's boosters, the hand taps; the first is 0.</summary>
    public int Slot { get; init; }

    /// <summary>How far from a start booster the hand is put, in world units.</summary>
    public Vector2 HandOffset { get; init; }

    /// <summary>How often the bubble's sound is played.</summary>
    public int Sounds { get; init; } = 1;

    /// <summary>Whether the mask fades in anew; otherwise that of the step before stays.</summary>
    public bool Dims { get; init; } = true;

    public bool ShowsSkip { get; init; } = true;

    /// <summary>The part of the lesson that a skip is reported for.</summary>
    public int Part { get; init; }

    /// <summary>The numbers that analytics get when the step begins and when it is done; 0 for none.</summary>
    public (int Begun, int Done) Reports { get; init; }

    /// <summary>Seconds between the end of the step and the wait for a still board.</summary>
    public float Lull { get; init; }

    /// <summary>Seconds between the still board and the next step.</summary>
    public float Pause { get; init; }

    /// <summary>Whether the idle hint shows a move as soon as the board rests after the lesson.</summary>
    public bool HintFollows { get; init; }

    /// <summary>Whether the step shows "Continue".</summary>
    public bool IsRead => Kind is StepKind.Message or StepKind.TimedMessage or StepKind.Target or StepKind.StartBooster;
}
