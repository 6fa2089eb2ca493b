namespace VoZurovaRevevo.Core;

/// <summary>Answers templates by path, and those of puzzle pieces by their kind.</summary>
public static class ResourceManagerNew
{
    static readonly string[] Puzzles =
    [
        "Ship", "Skull", "Chest", "Dagger", "Sword", "Crate", "Fire", "Inferno", "Switch", "GemPuzzle", "MysteryPuzzle", "SwitchSmall",
        "SkullReplace", "Ghost", "Bat", "MysteryPuzzle2",
    ];

    public static Template? LoadSceneObject(string path) => AssetLoader.LoadTemplate(path);

    /// <summary>The template of a puzzle piece, in the order of <see cref="GameEnum.puzzelType"/>; null for a kind without one.</summary>
    public static Template? LoadPuzzle(int index) => LoadSceneObject(Configure.Puzzles + (index >= 0 && index < Puzzles.Length ? Puzzles[index] : ""));
}
