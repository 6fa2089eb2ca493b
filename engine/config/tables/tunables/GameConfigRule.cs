namespace VoZurovaRevevo.Triple;

/// <summary>The build says its number, and whether it is for testers.</summary>
public sealed class GameConfigRule : IContentRule
{
    public IEnumerable<Fault> Check(ContentSources sources) =>
        GameConfig.Instance.isComplete ? [] : [sources.InLine(GameConfig.Plain, 0, "it needs a version= with a number, and isQa= with true or false")];
}
