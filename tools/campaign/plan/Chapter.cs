namespace ZintaroTools.Campaign;

/// <summary>A row of the plan: twenty levels.</summary>
/// <param name="Leads">What most of its free places are about.</param>
/// <param name="Returns">What is met again in it, once at least.</param>
public sealed record Chapter(int Number, string Theme, IReadOnlyList<Element> Leads, IReadOnlyList<Element> Returns)
{
    public const int Length = 20;

    public int First => Last - Length + 1;

    public int Last => Number * Length;

    public IEnumerable<int> Levels => Enumerable.Range(First, Length);
}
