/// <content>What the last win and the coming level leave for windows and reports.</content>
public sealed partial class TripleGameData
{
    /// <summary>The coins that the last win put into the piggy bank.</summary>
    public int goldPigGetGoldNum { get; set; }

    /// <summary>Whether the last win was the first of its level.</summary>
    public bool isLevelFirstPass { get; set; }

    public int levelStarNum { get; set; }

    /// <summary>Gifts that a win has granted, until the map shows them.</summary>
    public List<GameItemConf> UnseenGifts { get; } = [];

    /// <summary>Whether the player has pressed the full star chest of a win. The map then opens it, unless the player does.</summary>
    public bool IsStarChestPressed { get; set; }

    /// <summary>Whether the report of the level's end tells how the level helped the player: only if no start items were chosen.</summary>
    public bool isNeedToSendFuuu { get; private set; } = true;

    public void SetSendFuuuData()
    {
        var player = TripleEngineData.instance;
        isNeedToSendFuuu = (player.beginAdItem, player.beginChooseOne, player.beginChooseTwo, player.beginChooseThree) == (0, 0, 0, 0);
        DebugWrap.Log($"isNeedToSendFuuu = {isNeedToSendFuuu}", debugLogColor.orange);
    }

    /// <summary>Hands what levels have counted to the daily tasks.</summary>
    public void AddTasksWithQuit()
    {
        var player = TripleEngineData.instance;
        if (!player.IsTasksOpen())
            return;
        var tasks = TaskManager.instance;
        tasks.Init();

        // The first entry is no kind of task.
        using var together = World.Current.Preferences.HoldSaves();
        for (var kind = 1; kind < player.TasksAddNumList.Length; kind++)
            tasks.UpdateTask(kind, player.TasksAddNumList[kind]);
        player.ClearTasksNumList();
    }
}
