namespace Zintaro.Platform;

/// <summary>Why the game does not start or go on: one plain English sentence for the player, and the code with which the program ends.</summary>
public sealed record Refusal(ExitCode Code, string Sentence)
{
    /// <summary>Something is wrong with what was installed; <paramref name="fault"/> says what, as in "its file a.page is missing".</summary>
    public static Refusal OfContent(string fault) => new(ExitCode.DamagedContent, $"Zintaro has to be installed again, because {fault}.");
}
