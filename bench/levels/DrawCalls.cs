namespace Zintaro.Bench;

/// <summary>Draws the game while it is played, and counts what the graphics card would be asked to do.</summary>
static class DrawCalls
{
    const int Turns = 60;

    /// <summary>The most draw calls of a frame: levels from the first on, with all that breaks, shines and flies there.</summary>
    public static int Most()
    {
        using var world = new World(new WorldOptions { ContentFolder = Budget.Content });
        StartUp.Run();
        QvMapDataDelegate.Instance.GetHintLevelIdArrayHander = null;
        GameScenes.Begin(world);
        var (list, most) = (new DrawList(), 0);
        for (var turns = 0; turns < Turns;)
        {
            world.Step();
            world.Drawing.Draw(list);
            most = Math.Max(most, list.Batches.Length);
            if (GameManagerSplit.current?.Result is not null)
            {
                QvGameData.CurrentLevel = TripleEngineData.instance.openedLevel;
                world.Scenes.Open(GameScenes.Play);
            }

            if (GameManager.current is not { GameMode: GameEnum.GameModes.Play } loop || !QvMapData.Instance.isTurnOver)
                continue;
            var move = loop.level.GetHint();
            if (loop.SwipeJewels(move.jewels![0]!, move.jewels[1]!, glove: false))
                turns++;
        }

        return most;
    }
}
