namespace ZintaroTools.Campaign;

/// <summary>A board that was built for a place, and keeps to the rules of a board by itself.</summary>
public sealed record Candidate(Recipe Recipe, LevelFacts Facts)
{
    public N_LevelConfig Level => Facts.Level;

    /// <summary>
    /// Builds a recipe. Null, and the first reason, when the board is refused. The level check is left to <see cref="CheckFault"/>.
    /// </summary>
    public static Candidate? Build(Recipe recipe, out string refusal)
    {
        try
        {
            var facts = new LevelFacts(BoardBuilder.Build(recipe));
            refusal = BoardRules.Faults(facts).Concat(BoardRules.FaultsOfComposed(facts, recipe.Layout.IsPicture)).FirstOrDefault("");
            return refusal.Length == 0 ? new Candidate(recipe, facts) : null;
        }
        catch (MisfitException misfit)
        {
            refusal = misfit.Message;
            return null;
        }
    }

    /// <summary>The first thing that the game's level check finds, or null.</summary>
    public string? CheckFault() => LevelCheck.Faults(Level).FirstOrDefault();
}
