using Zintaro.Tests;

namespace Zintaro.Gallery;

/// <summary>Levels that play themselves, with start items, boosters, pauses and quick ends.</summary>
/// <remarks><c>gallery eventful --levels 12,33 --seed 2 --speed 4</c></remarks>
static class Eventful
{
    [GalleryScene("eventful")]
    static void Build(World world)
    {
        world.Clock.Speed = int.Parse(Options.Find("--speed") ?? "1");
        EventfulPlayer.Begin(int.Parse(Options.Find("--seed") ?? "1"), [.. (Options.Find("--levels") ?? "12").Split(',').Select(int.Parse)]);
    }
}
