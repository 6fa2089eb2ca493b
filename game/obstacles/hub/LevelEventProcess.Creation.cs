namespace VoZurovaRevevo.Triple;

/// <content>Registers the obstacles while a level is built, and makes those that lie below the pieces.</content>
public sealed partial class LevelEventProcess
{
    static void LevelOnCreate(LevelData levData)
    {
        EleManager.Instance.Clear();
        EleManager.Instance.LevelData = levData;
        levData.AfterCreateEle += OnCreateEle;
        levData.OnCreateUnderGround += OnCreateUnderGround;
    }

    /// <summary>A level that ships has none of these faults; one from the editor may.</summary>
    static void WarnOfFaults(N_LevelConfig level)
    {
        foreach (var fault in LevelCheck.ElementFaults(level))
            DebugWrap.LogWarning($"Level {level.id}: {fault}");
    }

    static void OnCreateEle(itemType t, EleBase block) => EleManager.Instance.Add(t, block);

    static void OnCreateUnderGround(N_ItemConfig itemConfig, int col, int row)
    {
        if (SceneObject.From(AssetLoader.LoadTemplate(itemConfig.templateName), at: new Vector3(col, row, 0)) is not { } made)
            return;
        if (itemConfig.itemType == itemType.PENGUIN)
            PenguinHandle.Instance.AddPenguin(made, col, row, itemConfig);
        else if (itemConfig.itemType == itemType.SPREAD)
            LawnHandle.Instance.InitSpread(made, col, row);
    }

    static void OnCreateCover(object? p)
    {
        if (CoverAtCell.Read(p) is var (cover, column, row, record))
            InitCover(cover, column, row, record);
    }

    static void InitCover(SceneObject go, int m, int n, N_ItemConfig itemConfig)
    {
        if (itemConfig.itemType == itemType.BOSS && go.Get<EleBoss>() is { } boss)
        {
            boss.Init(m, n, itemConfig);
            OnCreateEle(itemType.BOSS, boss);
        }
        else if (itemConfig.itemType == itemType.GHOSTWALL && go.Get<EleGhostWall>() is { } wall)
        {
            wall.Init(m, n, itemConfig);
            OnCreateEle(itemType.GHOSTWALL, wall);
        }
    }
}
