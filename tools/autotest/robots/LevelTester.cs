using Zintaro.Qa;
using static ZintaroTools.AutoTestRobot;

namespace ZintaroTools;

/// <summary>Starts the <see cref="AutoTestRobot"/> for the testers' panel.</summary>
public sealed class LevelTester : Component, ILevelTester
{
    public void Start(bool testsDifficulty, List<int> levels, int speed, float? pause)
    {
        var robot = AutoTestRobot.Instance;
        var type = testsDifficulty ? autoTestType.difficulty : autoTestType.pass;
        robot.Init(type, levels, speed, loopcount: 1, isRunTime: true, pause is not null, pause ?? 1);
        robot.StartRoutine(robot.Next(0));
        Object.Destroy();
    }

    [Template(ILevelTester.Key)]
    static void Furnish(SceneObject made) => made.Add<LevelTester>();
}
