namespace Zintaro.Qa;

/// <summary>Tells which level is played.</summary>
public sealed class LevelInfoLog : DebugPanel
{
    protected override void Draw(IDebugGui gui)
    {
        Line("关卡ID:", "Level", QvGameData.CurrentLevel);
        if (!TripleEngineData.instance.isLoopLevel)
            return;
        var loopLevels = ActivityData.Instance.loopLevelData;
        Line("关卡池序号:", "Pool", loopLevels.curPoolIndex);
        Line("关卡难度:", "Difficulty", (levelDifficulty)loopLevels.curLevelDifficulty);

        void Line(string chinese, string english, object value) => gui.Label($"{chinese}{value}{IDebugGui.Between}{english} {value}");
    }
}
