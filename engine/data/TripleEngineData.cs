namespace VoZurovaRevevo.Triple;

/// <summary>What the player has and has reached.</summary>
public sealed partial class TripleEngineData : MonoSingleton<TripleEngineData>
{
    public static TripleEngineData instance => Instance;

    /// <summary>The highest level that the player may play.</summary>
    public int openedLevel { get; set; }

    /// <summary>1 while the level in play comes from the second set of levels.</summary>
    public int ABTEST_LEVEL_currentValue { get; set; }

    protected override void Init() => openedLevel = PrefsWrap.GetInt(Configure.opened_level, 1);
}
