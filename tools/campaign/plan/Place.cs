namespace ZintaroTools.Campaign;

/// <summary>What the plan wants of one level.</summary>
/// <param name="Subjects">What it teaches, practises or combines; of a finale, the boss.</param>
/// <param name="Step">Which of the three practices or the three combinations it is, from 0.</param>
public sealed record Place(int Number, Chapter Chapter, Stage Stage, IReadOnlyList<Element> Subjects, int Step = 0)
{
    const int LastWithTwoObstacles = 200;

    public bool IsFeast { get; init; }

    /// <summary>Whether it has several screens.</summary>
    public bool IsTall { get; init; }

    /// <summary>Whether it has other gravity or teleporters.</summary>
    public bool HasOtherFlow { get; init; }

    /// <summary>Whether it should break the symmetry on purpose.</summary>
    public bool IsPicture { get; init; }

    /// <summary>1 to 20.</summary>
    public int InChapter => Number - Chapter.First + 1;

    public bool IsBreather => InChapter % 5 == 1;

    public bool IsDrawnByHand => Stage is Stage.Opening or Stage.Lesson or Stage.FirstAppearance or Stage.Finale;

    /// <summary>Whether it is one of the six after a first appearance.</summary>
    public bool IsTeaching => Stage is Stage.Practice or Stage.Combination;

    /// <summary>What its sign says: ordinary, hard or very hard. The opening has no sign.</summary>
    public levelDifficulty Difficulty => (InChapter % 10) switch
    {
        0 => levelDifficulty.hard,
        5 when Number > Plan.LastOfOpening => levelDifficulty.normal,
        _ => levelDifficulty.easy,
    };

    public int MostObstacles => Number <= LastWithTwoObstacles ? 2 : 3;

    /// <summary>What must be in it. Two new elements are practised together, and combined in turn.</summary>
    public IReadOnlyList<Element> Needs => Stage == Stage.Combination ? [Subjects[Step % Subjects.Count]] : Subjects;

    /// <summary>How much its board should resist, from 0 to 1. A hard level is hard by its board, not by few moves.</summary>
    public double Hardness => Stage == Stage.Practice
        ? 0.15 + 0.17 * Step
        : (IsBreather ? 0.1 : 0.3 + 0.22 * (int)Difficulty) + 0.25 * Math.Min(1, Number / 800.0);

    /// <summary>The given obstacles without the subjects of this place and what comes with them.</summary>
    public IEnumerable<Element> Others(IEnumerable<Element> obstacles) =>
        obstacles.Where(kind => !Subjects.Any(subject => subject == kind || subject.Brings == kind.Name));

    /// <summary>What it wants, in words.</summary>
    public string Describe() => string.Join(", ", ((string?[])
    [
        Needs.Count > 0 ? string.Join(" and ", Needs) : "anything",
        Stage == Stage.Practice ? "alone" : Stage == Stage.Combination ? "with one older obstacle" : null,
        IsTall ? "on two screens" : null,
        IsFeast ? "as a feast" : null,
        HasOtherFlow ? "with another flow" : null,
    ]).OfType<string>());
}
