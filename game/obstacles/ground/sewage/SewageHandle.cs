namespace VoZurovaRevevo.Triple;

/// <summary>Knows where sewage lies under the pieces, and how many tanks have yet to flood.</summary>
public sealed class SewageHandle : Singleton<SewageHandle>
{
    const string Flood = "sewage flood";

    internal static readonly (int Dx, int Dy)[] SEWAGE_OFFSET = [(-1, 1), (0, 1), (1, 1), (-1, 0), (0, 0), (1, 0), (-1, -1), (0, -1), (1, -1)];

    readonly Queue<TurnHold> _comingFloods = [];

    public EleSewage?[,] sewageMap { get; } = new EleSewage?[GameDefine.CACHE_COL, GameDefine.CACHE_ROW];

    public int sewageCount { get; set; }

    /// <summary>The tanks on the board, and those that have broken and not flooded yet.</summary>
    public int sewageTankCount { get; set; }

    static EventSystem Events => EventSystem.Instance;

    static Level Level => GameManager.current!.level;

    public EleSewage? GetSewageAtLocation(int pCol, int pRow) => QvMapData.Instance.IsOnBoard(pCol, pRow) ? sewageMap[pCol, pRow] : null;

    /// <summary>The sewage of a cell, if its part of the board is shown.</summary>
    public EleSewage? GetSewageAtLocationInView(int col, int row) => GetSewageAtLocation(col, row) is { inView: true } sewage ? sewage : null;

    public void InitSewage(int m, int n, N_ItemConfig itemconfig)
    {
        if (SceneObject.From(AssetLoader.LoadTemplate(itemconfig.templateName), at: GroundLook.PlaceOf(m, n))?.Get<EleSewage>() is not { } sewage)
            return;
        sewage.SetLocation(m, n);
        // The sewage of a level's file comes a step after the board, which may have chosen its screen by then.
        sewage.inView = GameManager.current?.level?.IsRowInView(n) ?? true;
        SetSewageMap(sewage, m, n);
    }

    /// <param name="sewage">Null takes the sewage of the cell out.</param>
    public void SetSewageMap(EleSewage? sewage, int column, int row)
    {
        if ((uint)column >= GameDefine.CACHE_COL || (uint)row >= GameDefine.CACHE_ROW)
            return;
        sewageMap[column, row] = sewage;
        sewageCount += sewage is null ? -1 : 1;
        Events.PushEvent(EventNames.EVENT_LEVEL_SETSEWAGE_UPDATESPRITE, column, row);
    }

    public bool CanAddSewage(int pCol, int pRow) =>
        !Level.IsEmpty(pCol, pRow)
        && !KeepsPiecesOut(Level.GetMiddleBlockAtLocation(pCol, pRow))
        && !Level.IsBeCover(pCol, pRow)
        && Level.levData.GetConveyorInfo(pCol, pRow) is null
        && !LawnHandle.Instance.HasLawn(pCol, pRow)
        && QvMapData.Instance.GetUnderGroundAtLocation(pCol, pRow) is null
        && GetSewageAtLocation(pCol, pRow) is null;

    /// <summary>Floods a cell and the eight around it.</summary>
    public void AddSewageWhenTankWasBroken(int m, int n)
    {
        foreach (var (dx, dy) in SEWAGE_OFFSET)
        {
            var (c, r) = (m + dx, n + dy);
            if (!QvMapData.Instance.IsOnBoard(c, r) || !Level.IsRowInView(r) || !CanAddSewage(c, r)
                || N_ItemConfigs.Instance.GetItemConfig(GameDefine.SEWAGE_ID) is not { } record)
                continue;
            Events.PushSynchronizationEvent(EventNames.EVENT_LEVEL_SETSEWAGE, c, r, record);
            GetSewageAtLocation(c, r)?.WellUp(isSource: (dx, dy) == (0, 0));
        }

        UpdateSewageTarget();
    }

    public void UpdateSewageTarget() =>
        Events.PushEvent(EventNames.UPDATE_TARGET_NUMBER_DIRECT, TargetType.sewage, Math.Min(sewageCount + sewageTankCount, Level.levData.levGirdsCount));

    public void ClearSewage()
    {
        Array.Clear(sewageMap);
        sewageCount = 0;
        _comingFloods.Clear();
    }

    /// <summary>Holds the turn for a tank that has gone, and of which the hub has not heard yet.</summary>
    internal void AwaitFlood() => _comingFloods.Enqueue(Turn.Hold(Flood));

    internal TurnHold TakeOverFlood() => _comingFloods.TryDequeue(out var hold) ? hold : Turn.Hold(Flood);

    /// <summary>Sewage below these could never be cleared. A squirrel that has come home stays there.</summary>
    static bool KeepsPiecesOut(Block? block) => block is EleDog { NextCell: null } || block?.itemType
        is itemType.HITJEWELCREATER or itemType.MOLE or itemType.PUFFER or itemType.SHARK
        or itemType.FIREBASKET or itemType.SWITCH or itemType.PUZZLE or itemType.DOGEND;
}
