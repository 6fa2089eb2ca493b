namespace Zintaro.Qa;

/// <summary>The way from the testers' panel up to the automatic player, which the game can't name.</summary>
public interface ILevelTester
{
    /// <summary>The template that carries one.</summary>
    const string Key = "Logic/Ai/LevelTester";

    /// <summary>The file of its results.</summary>
    const string ResultFile = "PassTest.txt";

    /// <param name="pause">The seconds between two moves, if not the usual ones.</param>
    void Start(bool testsDifficulty, List<int> levels, int speed, float? pause);
}
