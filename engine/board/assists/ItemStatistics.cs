using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>Counts what is on the board and what came in the game, for spawners that have limits.</summary>
public sealed class ItemStatistics : Singleton<ItemStatistics>
{
    readonly Dictionary<int, int> _inMap = [];
    readonly Dictionary<int, int> _inGame = [];
    int _lilipadLevelNeed;

    /// <summary>The lily pads that the level asks for.</summary>
    public static int lilipadLevelNeed
    {
        get => Instance._lilipadLevelNeed;
        set => Instance._lilipadLevelNeed = value;
    }

    /// <summary>What a piece counts as: jewels by their special kind, others by their own.</summary>
    public static int GetKey(itemType type, int value) => GameEnumFunc.IsJewel(type) ? value : (int)type * 100;

    public static int GetCountInMap(itemType type, int value) => Instance._inMap.GetValueOrDefault(GetKey(type, value));

    public static int GetCountInGame(itemType type, int value) => Instance._inGame.GetValueOrDefault(GetKey(type, value));

    public static void ChangeGameCount(itemType type, int changeCount, int value) => Change(Instance._inGame, GetKey(type, value), changeCount);

    /// <summary>Counts the board anew.</summary>
    public static void SetMapData()
    {
        var counts = Instance._inMap;
        counts.Clear();
        var board = QvMapData.Instance;
        var hooks = QvMapDataDelegate.Instance;
        for (var c = 0; c < board.col; c++)
        {
            for (var r = 0; r < board.row; r++)
            {
                if (hooks.PoolManager_GetJewelAtCoordination(c, r, false) is { } jewel && !jewel.isNormal())
                    Change(counts, jewel.IsRandom ? (int)powerUpType.CHANGE_COLOR : GetKey(jewel.itemConfig?.itemType ?? 0, (int)jewel.GetJewelPowerUp()), 1);
                if (hooks.Level_GetBlockAtLocation(c, r) is { } block)
                    Change(counts, GetKey(block.itemType, 0), 1);
            }
        }
    }

    /// <summary>Forgets what came in the last game.</summary>
    public static void Clear() => Instance._inGame.Clear();

    public static void AddSpecialItemToList(Qv_Jewel jewel)
    {
    }

    public static void RemoveSpecialItemFromList(Qv_Jewel jewel)
    {
    }

    static void Change(Dictionary<int, int> counts, int key, int change)
    {
        if (key != 0)
            counts[key] = Math.Max(0, counts.GetValueOrDefault(key) + change);
    }
}
