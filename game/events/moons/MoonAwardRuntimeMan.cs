namespace VoZurovaRevevo.Triple;

/// <summary>Counts the moons that wins bring.</summary>
public sealed class MoonAwardRuntimeMan
{
    public int moonCount { get; private set; }

    public void AddMoonGetNum(int count) => moonCount += count;

    /// <summary>The awards that are reached and not taken.</summary>
    public int AwardCountNotGet() => 0;
}
