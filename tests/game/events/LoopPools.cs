using Google.FlatBuffers;

namespace Zintaro.Tests;

/// <summary>Gives the loop levels pools with levels that a test knows. They last until the tables are read again.</summary>
static class LoopPools
{
    public const float EasyScore = 1.5f, NormalScore = 1, HardScore = 0.5f;

    /// <param name="pools">A number above 99 makes a pool of the first pass.</param>
    public static void Use(params (int Number, string Levels, int Easy, int Normal, int Hard)[] pools)
    {
        var file = new FlatBufferBuilder(1024);
        var rows = Array.ConvertAll(pools, pool =>
        {
            var levels = file.CreateString(pool.Levels);
            file.StartTable(8);
            file.AddUshort(0, (ushort)pool.Number, 0);
            file.AddOffset(1, levels.Value, 0);
            (int, float)[] odds = [(pool.Easy, EasyScore), (pool.Normal, NormalScore), (pool.Hard, HardScore)];
            foreach (var (i, (weight, score)) in odds.Index())
            {
                file.AddInt(2 + i, weight, 0);
                file.AddFloat(5 + i, score, 0);
            }

            return file.EndTable();
        });
        ConfigManager.Instance.loopLevelConfMan.Load(LiveEvents.Finish(file, rows));
    }
}
