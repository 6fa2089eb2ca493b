using System.Text;

namespace Zintaro.Qa;

/// <summary>What sets a build for testers apart. All else asks <see cref="GameConfig.isQA"/>.</summary>
public static class TestersBuild
{
    /// <summary>Beside the player's folder: no cheat touches a player's game.</summary>
    public static string DataFolder => Files.PlayersFolder + "QA";

    /// <summary>Sets the flag in a fresh world, before anything has read it.</summary>
    public static void Prepare(World world)
    {
        var shipped = Encoding.UTF8.GetString(world.Files.ReadContent(GameConfig.Plain) ?? []);
        world.Files.ReplaceContent(GameConfig.Plain, Encoding.UTF8.GetBytes(shipped.Replace("isQa=false", "isQa=true")));
    }
}
