using System.Runtime;

namespace Zintaro.Bench;

/// <summary>Plays until the runtime has optimised what a level runs: its compiler works on another thread, and would count as processor time.</summary>
static class WarmUp
{
    const int LevelsOfRound = 10, FewestRounds = 3, MostRounds = 30;

    /// <summary>A round that compiles fewer methods than this ends the warm-up.</summary>
    const int FewMethods = 40;

    public static void Run(Action playLevel)
    {
        for (var round = 1; round <= MostRounds; round++)
        {
            var before = JitInfo.GetCompiledMethodCount();
            for (var i = 0; i < LevelsOfRound; i++)
                playLevel();
            if (round >= FewestRounds && JitInfo.GetCompiledMethodCount() - before < FewMethods)
                return;
        }
    }
}
