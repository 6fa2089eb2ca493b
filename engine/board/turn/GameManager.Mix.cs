using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <content>Mixes the plain jewels of the board so that there is a move again.</content>
public sealed partial class GameManager
{
    const int MostPlans = 7;

    /// <summary>How often a board is mixed that has no move afterwards, before the level is given up.</summary>
    const int MostMixes = 3;

    const float BannerTime = 0.3f, FadeTime = 0.3f;

    readonly string?[,] _plannedColors = new string?[GameDefine.CACHE_COL, GameDefine.CACHE_ROW];
    int _mixesInARow;

    /// <summary>Mixes the board for the player; false when it is too busy for that now.</summary>
    public bool UpdateAllJewel()
    {
        var isFree = !spawing && !Turn.IsHeld && GameMode is GameModes.Play or GameModes.Hint && poolManager.AllJewelsLanded();
        if (isFree)
        {
            CleanShowHint();
            StartRoutine(MixBoard(showBanner: false, isBooster: true));
        }

        Events.PushSynchronizationEvent(EventNames.EVENT_CANCEL_BOOSTERS);
        return isFree;
    }

    /// <summary>Mixes the board and tells the player that no move was left.</summary>
    public void ForceReSpawn()
    {
        if (!spawing)
            StartRoutine(MixBoard(showBanner: true, isBooster: false));
    }

    IEnumerator<Wait> MixBoard(bool showBanner, bool isBooster)
    {
        BeginBoard();
        if (showBanner && PlayNewSceneObjs.instance?.noPossibleMoves is { } banner)
            banner.Active = true;
        yield return Wait.Seconds(showBanner ? BannerTime : 0);

        var cells = new List<QvVector2Int>();
        var jewels = new List<Qv_Jewel>();
        foreach (var cell in Diagonals())
        {
            if (level.GetJewelInView(cell.x, cell.y) is not { PowerUp: powerUpType.NONE, IsRandom: false, IsBomb: false, IsDirt: false } jewel
                || jewel.IsLocked() || jewel.IsSpecialJewel())
                continue;
            jewel.SpawnEffect(FadeTime);
            cells.Add(cell);
            jewels.Add(jewel);
        }

        yield return Wait.Seconds(FadeTime);
        // What broke meanwhile is gone, and a cell in which something new came up is taken.
        jewels.RemoveAll(static jewel => !jewel.IsActive);
        foreach (var jewel in jewels)
            jewel.Object.Active = false;
        cells.RemoveAll(cell => level.GetJewelInView(cell.x, cell.y) is not null);
        var plan = Plan(cells, jewels, mayMatch: isBooster);
        var placed = 0;
        foreach (var cell in cells)
        {
            // A cell that the plan leaves out takes the next jewel, and all behind it move up.
            if (placed < plan.Count)
                Show(plan[placed++], cell);
            else
                Place(GetRandomColorInConfigWithoutTriple(cell.x, cell.y, true), cell.x, cell.y);
            if (cell.x == 0 || cell.y == level.Rows - 1)
                yield return Wait.Frame;
        }

        yield return Wait.Run(EndBoard(isChanged: cells.Count > 0));
        yield return Wait.Run(GoOn());
        Events.PushSynchronizationEvent(EventNames.EVENT_GAMEMANAGER_SPAWN_COMPLETE, false);
    }

    static void Show(Qv_Jewel jewel, QvVector2Int cell)
    {
        jewel.Object.Active = true;
        jewel.PutAt(cell.x, cell.y);
    }

    /// <summary>An order of the jewels for these cells that leaves a move; none when no try did.</summary>
    List<Qv_Jewel> Plan(List<QvVector2Int> cells, List<Qv_Jewel> jewels, bool mayMatch)
    {
        for (var i = 0; i < MostPlans; i++)
        {
            Random.Shuffle(jewels);
            var plan = RestBuildCacheList(cells, jewels, mayMatch);
            foreach (var jewel in plan)
                jewel.inResetCache = true;
            var hasMove = level.GetHint().length > 0;
            foreach (var jewel in plan)
                jewel.inResetCache = false;
            if (hasMove)
                return plan;
        }

        return [];
    }

    /// <summary>Gives each cell the first jewel that makes no match there, or one that another cell can do without.</summary>
    List<Qv_Jewel> RestBuildCacheList(List<QvVector2Int> cells, List<Qv_Jewel> jewels, bool mayMatch)
    {
        Array.Clear(_plannedColors);
        foreach (var jewel in jewels)
            jewel.SetCoordinate(-1, -1);
        var left = new List<Qv_Jewel>(jewels);
        var plan = new List<Qv_Jewel>(cells.Count);
        foreach (var cell in cells)
        {
            var matching = mayMatch ? [] : GetTripleColorInConfig(cell.x, cell.y, false, _plannedColors);
            var at = left.FindIndex(jewel => !matching.Contains(jewel.color));
            if (at >= 0)
            {
                Assign(left[at], cell);
                plan.Add(left[at]);
                left.RemoveAt(at);
            }
            else if (left.Count > 0)
            {
                Exchange(left, plan, cell, matching);
            }
        }

        return plan;
    }

    void Exchange(List<Qv_Jewel> left, List<Qv_Jewel> plan, QvVector2Int cell, List<string> matching)
    {
        for (var i = 0; i < plan.Count; i++)
        {
            var other = plan[i];
            var place = new QvVector2Int(other.column, other.row);
            if (matching.Contains(other.color) || GetTripleColorInConfig(place.x, place.y, false, _plannedColors).Contains(left[0].color))
                continue;
            plan[i] = left[0];
            left.RemoveAt(0);
            Assign(plan[i], place);
            Assign(other, cell);
            plan.Add(other);
            return;
        }
    }

    void Assign(Qv_Jewel jewel, QvVector2Int cell)
    {
        jewel.PutAt(cell.x, cell.y);
        _plannedColors[cell.x, cell.y] = jewel.color;
    }
}
