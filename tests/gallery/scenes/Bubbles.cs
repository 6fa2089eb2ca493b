namespace Zintaro.Gallery;

/// <summary>A row of jewels in bubbles that keep changing their colour, above a row of twin missiles.</summary>
static class Bubbles
{
    const int FirstBubble = 160, Colours = 6, BubbleRow = 3, MissileRow = 1;

    [GalleryScene("bubbles")]
    static void Build(World world)
    {
        var level = BoardText.Read("r g b p y o\nb p y o r g\ny o r g b p\nr g b p y o\nb p y o r g");
        level.baseConfig.easyMoves = 99;
        level.targetList.Add(new N_TargetConfig(GameDefine.TARGET_ID_OFFSET + (int)TargetType.red, 99));
        LevelLoader.SetEditingLevConfig(level);
        QvMapDataDelegate.Instance.IsDoubleMissile = static () => true;
        PlayScene.Build();
        RoutineManager.Instance.StartRoutine(Play());
    }

    static IEnumerator<Wait> Play()
    {
        yield return Wait.Until(static () => GameManager.current is { GameMode: GameModes.Play });
        var (level, bubbles) = (GameManager.current!.level, new List<Qv_Jewel>());
        for (var column = 0; column < Colours; column++)
        {
            level.GetJewelInView(column, MissileRow)!.SetPowerUp(powerUpType.MISSILE);
            level.GetJewelInView(column, BubbleRow)!.DestroySelf(collect: false);
            bubbles.Add(LevelCell.CreateItem(FirstBubble + column, column, BubbleRow, autoTest: false)!.jewel!);
        }

        while (true)
        {
            yield return Wait.Seconds(1);
            bubbles.ForEach(static bubble => bubble.SetRandomColor(""));
        }
    }
}
