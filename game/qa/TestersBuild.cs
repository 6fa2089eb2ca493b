namespace Zintaro.Qa;

/// <summary>What sets a build for testers apart. All else asks <see cref="GameConfig.isQA"/>.</summary>
public static class TestersBuild
{
    /// <summary>Beside the player's folder: no cheat touches a player's game.</summary>
    public static string DataFolder => Files.PlayersFolder + "QA";

    /// <summary>Sets the flag in a fresh world, before anything has read it.</summary>
    public static void Prepare(World world) => Override(world, GameConfig.Plain, "\nisQa=true"u8);

    /// <summary>Adds lines to a shipped file of settings. The later of two lines counts.</summary>
    public static void Override(World world, string file, ReadOnlySpan<byte> lines) =>
        world.Files.ReplaceContent(file, [.. world.Files.ReadContent(file) ?? [], .. lines]);
}
