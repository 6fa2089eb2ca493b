namespace Zintaro.Bench;

/// <summary>Plays each level of a stretch of the campaign once, to find those that cost the most.</summary>
static class LevelScan
{
    public static void Print(int first, int last)
    {
        var seed = 0;
        WarmUp.Run(() => PlayCost.OfLevel(first + seed % (last - first + 1)).Play(seed++));
        Console.WriteLine("level  µs a step  levels a second  most draw calls  in frames");
        for (var level = first; level <= last; level++)
        {
            var cost = PlayCost.OfLevel(level);
            var calls = cost.DrawCalls(games: 1);

            // The quicker of two: the first game with a new obstacle has the compiler at work.
            var (step, rate) = new[] { cost.Time(games: 1), cost.Time(games: 1) }.Min();
            Console.WriteLine($"{level,5} {step,10:0.0} {rate,16:0.0} {calls[^1],16} {calls.Count(calls[^1].Equals),10}");
        }
    }
}
