using System.Collections.Immutable;

namespace VoZurovaRevevo.Triple;

/// <content>What the editor does to a level. Each change raises an event, so that the cell is drawn anew.</content>
public sealed partial class N_LevelConfig
{
    /// <summary>The extra values that an element has in its cell, counted from 1.</summary>
    internal const int ValuesOfACell = 4;

    /// <summary>Stands in id lists for an empty cell.</summary>
    const int Nothing = -1;

    const int GhostWallStartValue = 10;

    /// <summary>Fills all cells with their defaults; without <paramref name="resetGird"/> the shape of the board stays.</summary>
    public void ResetItems(bool resetGird)
    {
        var shape = resetGird ? null : itemConfigDict[(int)itemDataType.fixBackground];
        itemConfigDict = EmptyLayers();
        if (shape is not null)
            itemConfigDict[(int)itemDataType.fixBackground] = shape;

        for (var c = 0; c < col; c++)
        {
            for (var r = 0; r < row; r++)
            {
                if (shape?[c, r] is not null && !IsBoardCell(c, r))
                    continue;
                SetItemId(c, r, itemDataType.fixBackground, GameDefine.ORDINARY_CELL_ID);
                SetItemId(c, r, itemDataType.bottomJewel, Nothing);
                SetItemId(c, r, itemDataType.middileJewel, GameDefine.RANDOM_JEWEL_ID);
                SetItemId(c, r, itemDataType.topJewel, Nothing);
                SetItemId(c, r, itemDataType.gravity, GameDefine.GRAVITY_DOWN_ID);
            }
        }

        exValueDict.Clear();
        jumpLineDict.Clear();
        mulDisplayInfo.Clear();
        spawnConfigDict.Clear();
        dynamicConfigDict.Clear();
    }

    /// <summary>Begins the level anew in another size; false when no level can have it.</summary>
    public bool ResetSize(int pCol, int pRow)
    {
        if (!IsValidSize(pCol, pRow))
            return false;
        col = pCol;
        row = pRow;
        ResetItems(resetGird: true);
        ClearLinkDic();
        return true;
    }

    public void ClearTarget() => targetList.Clear();

    public void ClearLinkDic() => linkGirdsDict.Clear();

    /// <summary>Sets an extra value; -1 takes it away.</summary>
    public void ModifyExValue(int c, int r, itemDataType t, int index, int value)
    {
        var key = ExValueUtil.CreateKey(t, c, r, index, GameDefine.CONFIG_FORMAT_VERSION);
        if (value == ExValueUtil.Absent)
            exValueDict.Remove(key);
        else
            exValueDict[key] = value;
    }

    /// <summary>Gives a new ghost wall the values that it starts with.</summary>
    public void SetInitExValue(N_ItemConfig itemConfig, int c, int r)
    {
        if (itemConfig.itemType != itemType.GHOSTWALL)
            return;
        ModifyExValue(c, r, itemConfig.dataType, 1, GhostWallStartValue);
        ModifyExValue(c, r, itemConfig.dataType, 2, GhostWallStartValue);
    }

    public void AddJumpline(int idx, int c, int r)
    {
        if (!jumpLineDict.TryGetValue(idx, out var line))
            jumpLineDict[idx] = line = [];
        line.Add(Utils.Coordinate2Int(c, r));
    }

    /// <summary>Cuts off every jump line that passes the cell, from that cell on.</summary>
    public void DelJumpline(int c, int r)
    {
        foreach (var line in jumpLineDict.Values)
        {
            if (line.IndexOf(Utils.Coordinate2Int(c, r)) is not (var place and >= 0))
                continue;
            var cut = line[place..];
            line.RemoveRange(place, cut.Count);
            foreach (var (cutCol, cutRow) in cut.Select(Utils.Int2Coordinate))
                if (!IsOnJumpLine(cutCol, cutRow))
                    SetItemId(cutCol, cutRow, itemDataType.jumperline, Nothing);
        }
    }

    /// <summary>Puts an element into a layer of a cell, or nothing (-1). An id that the catalogue lacks changes nothing.</summary>
    public void SetItemId(int c, int r, itemDataType idx, int itemId)
    {
        if (itemId == Nothing)
            SetItemConfig(c, r, idx, null);
        else if (N_ItemConfigs.Instance.GetItemConfig(itemId) is { } known)
            SetItemConfig(c, r, idx, CopyOf(known));
    }

    /// <inheritdoc cref="SetItemId"/>
    public void Modify(int c, int r, itemDataType t, int itemId) => SetItemId(c, r, t, itemId);

    public void SetItemConfig(int c, int r, itemDataType idx, N_ItemConfig? itemconfig)
    {
        if (!IsOnGrid(c, r))
            return;

        ref var cell = ref itemConfigDict[(int)idx][c, r];
        var (oldSoil, newSoil) = (cell?.GetSoilIndex() ?? Nothing, itemconfig?.GetSoilIndex() ?? Nothing);
        if (oldSoil != Nothing)
            EventSystem.Instance.PushEvent(EventNames.EVENT_LEVELTOOL_UPDATE_SOIL, oldSoil);
        if (newSoil != Nothing && newSoil != oldSoil)
            EventSystem.Instance.PushEvent(EventNames.EVENT_LEVELTOOL_UPDATE_SOIL, newSoil);

        cell = itemconfig;
        if (targetList is not null)
            EventSystem.Instance.PushEvent(EventNames.EVENT_LEVELTOOL_SET_TARGETNUM, TargetType.sewage, GetSewageTargetCount());
    }

    /// <summary>Empties a layer of a cell.</summary>
    public void ResetGird(itemDataType dataType, int c, int r)
    {
        SetItemId(c, r, dataType, Nothing);
        for (var index = 1; index <= ValuesOfACell; index++)
            ModifyExValue(c, r, dataType, index, ExValueUtil.Absent);
        Raise(EventNames.EVENT_DEL_ITEM, c, r, dataType);
    }

    /// <summary>Empties a layer of a cell, and of all cells that its element takes.</summary>
    public void ResetLinkGirds(itemDataType t, int pCol, int pRow)
    {
        if (!linkGirdsDict.TryGetValue(LinkGirds_GetId(t, pCol, pRow), out var cells))
        {
            ResetGird(t, pCol, pRow);
            return;
        }

        foreach (var cell in cells)
        {
            LinkGirds_GetCoordnate(cell, out var c, out var r);
            ResetGird(t, c, r);
            linkGirdsDict.Remove(cell);
        }
    }

    /// <summary>Takes an element off the board; the ground itself stays.</summary>
    public void ResetCurLevelConfig(itemDataType t, int pCol, int pRow)
    {
        if (t == itemDataType.fixBackground)
            return;
        ResetLinkGirds(t, pCol, pRow);
        if (t != itemDataType.jumperline)
            return;
        DelJumpline(pCol, pRow);
        EventSystem.Instance.PushEvent(EventNames.EVENT_LEVELTOOL_MODIFY_JUMPLINE);
    }

    /// <summary>Paints an element: a small one into every painted cell, a bigger one once.</summary>
    public void ModifyCurLevelConfig(QvVector2Int startPos, ReadOnlySpan<QvVector2Int> girds, QvVector2Int size, int itemId)
    {
        if (N_ItemConfigs.Instance.GetItemConfig(itemId) is not { } known)
            return;

        var one = new QvVector2Int(1, 1);
        if (!GameEnumFunc.IsChangeAbleSize(known.itemType))
        {
            size = known.size;
            if (size == one)
            {
                foreach (var cell in girds)
                    ModifyCurLevelConfig(startPos.x + cell.x, startPos.y + cell.y, itemId, one);
                return;
            }
        }

        ModifyCurLevelConfig(startPos.x, startPos.y, itemId, size);
    }

    /// <summary>Places an element, if all its cells are free for it.</summary>
    public void ModifyCurLevelConfig(int pCol, int pRow, int itemId, QvVector2Int size)
    {
        if (N_ItemConfigs.Instance.GetItemConfig(itemId) is not { } known)
            return;

        var item = CopyOf(known);
        item.spawnConfig.col = pCol;
        item.spawnConfig.row = pRow;
        var settings = item.isPlaceHolder ? null : ItemConfigFactory.CreateItemConf((int)item.itemType);
        // An old teleporter lies in another layer than its settings name: the reader would give them to none, or to the wrong one.
        item.dynamicValue = settings?.dataType == item.dataType ? settings : null;
        item.dynamicValue?.SetPos(pCol, pRow, size);

        if (item.dataType == itemDataType.fixBackground)
        {
            SetBackgroundGird(pCol, pRow, itemDataType.fixBackground, item);
            EventSystem.Instance.PushEvent(EventNames.EVENT_REFRESH_BACKGROUND);
            return;
        }

        var footprint = item.GetNeedsGirds();
        if (!IsBoardCell(pCol, pRow) || item.isPlaceHolder || IsPlaceHolder(item.dataType, pCol, pRow) || !Fits(footprint, pCol, pRow))
            return;

        MakeRoomFor(item, pCol, pRow);
        ModifItemMulGirds(item, pCol, pRow);
        if (item.dataType == itemDataType.jumperline)
            EventSystem.Instance.PushEvent(EventNames.EVENT_LEVELTOOL_MODIFY_JUMPLINE);
    }

    /// <summary>Puts an element in the place of another, if it fits there.</summary>
    public void ModifyCurLevelConfig(int pCol, int pRow, N_ItemConfig? odlItemConfig, N_ItemConfig? newItemConfig)
    {
        if (odlItemConfig is null || newItemConfig is null || !CheckItemVisiable(pCol, pRow, newItemConfig))
            return;
        MakeRoomFor(odlItemConfig, pCol, pRow);
        MakeRoomFor(newItemConfig, pCol, pRow);
        ModifItemMulGirds(newItemConfig, pCol, pRow);
    }

    /// <summary>Empties the cells that an element takes; what reaches into them goes as a whole.</summary>
    public void MakeRoomFor(N_ItemConfig itemConfig, int pCol, int pRow)
    {
        foreach (var cell in itemConfig.GetNeedsGirds())
            ResetLinkGirds(itemConfig.dataType, pCol + cell.Dx, pRow + cell.Dy);
    }

    /// <summary>Whether all cells of an element are board cells.</summary>
    public bool CheckItemVisiable(int pCol, int pRow, N_ItemConfig ItemConfig)
    {
        foreach (var cell in ItemConfig.GetNeedsGirds())
            if (!IsBoardCell(pCol + cell.Dx, pRow + cell.Dy))
                return false;
        return true;
    }

    /// <summary>Fills all cells of an element and links them.</summary>
    public void ModifItemMulGirds(N_ItemConfig itemConfig, int pCol, int pRow)
    {
        if (itemConfig.externdValue == Nothing)
            return;

        var cells = new List<int>();
        foreach (var part in itemConfig.GetNeedsGirds())
        {
            var (c, r) = (pCol + part.Dx, pRow + part.Dy);
            if (itemConfig.dataType == itemDataType.jumperline)
            {
                AddJumpline(itemConfig.lev, c, r);
                SetItemId(c, r, itemDataType.jumperline, itemConfig.id);
            }
            else
            {
                Fill(itemConfig, part, c, r);
            }

            cells.Add(LinkGirds_GetId(itemConfig.dataType, c, r));
        }

        foreach (var cell in cells)
            linkGirdsDict[cell] = cells;
    }

    /// <summary>Changes the ground of a cell; what can't lie on the new ground goes.</summary>
    public void SetBackgroundGird(int c, int r, itemDataType t, N_ItemConfig config)
    {
        SetItemConfig(c, r, t, config);
        if (t != itemDataType.fixBackground || !IsOnGrid(c, r))
            return;

        if (config.lev != (int)cellType.HAS_ITEM)
        {
            for (var layer = itemDataType.bottomJewel; layer < itemDataType.COUNT; layer++)
            {
                if (ReachesFurther(layer, c, r))
                    ResetCurLevelConfig(layer, c, r);
                SetItemId(c, r, layer, Nothing);
                Raise(EventNames.EVENT_DESTORY_ITEMS, c, r, layer);
            }
        }

        if (config.lev is not ((int)cellType.NOINT or (int)cellType.HAS_ITEM))
            return;
        SetItemId(c, r, itemDataType.gravity, GameDefine.GRAVITY_DOWN_ID);
        Raise(EventNames.EVENT_REFRESH_ITEM, c, r, config);
    }

    /// <summary>Moves teleporters of old levels from the drop layer to their own; true when there was one.</summary>
    public bool ReplaceTelporter()
    {
        const int oldEntrance = 131, oldExit = 132;

        var changed = false;
        for (var c = 0; c < col; c++)
        {
            for (var r = 0; r < row; r++)
            {
                if (GetItemConfigInGird(itemDataType.drop, c, r) is not { itemType: itemType.TELEPORTER } old)
                    continue;
                if (old.id is not (oldEntrance or oldExit))
                {
                    DebugWrap.LogWarning($"[{id}]  The teleporter in {c},{r} stays, id is {old.id}");
                    continue;
                }

                var pair = GetExValue(c, r, itemDataType.drop, 1);
                var settings = new Teleporterconf { id = pair };
                settings.SetPos(c, r, new QvVector2Int(1, 1));
                SetItemId(c, r, itemDataType.trans, old.id == oldEntrance ? GameDefine.TELEPORTER_ENTRANCE_ID : GameDefine.TELEPORTER_EXIT_ID);
                if (GetItemConfigInGird(itemDataType.trans, c, r) is { } teleporter)
                    teleporter.dynamicValue = settings;
                ModifyExValue(c, r, itemDataType.trans, 1, pair);
                itemConfigDict[(int)itemDataType.drop][c, r] = null;
                DebugWrap.Log($"[{id}]  Change tele in {c},{r}, id is {pair}");
                changed = true;
            }
        }

        return changed;
    }

    static void Raise(string eventName, int c, int r, object what) =>
        EventSystem.Instance.PushEvent(eventName, Utils.Coordinate2Int(c, r), what);

    /// <summary>Whether what lies in a layer of a cell is part of a big element or of a jump line.</summary>
    bool ReachesFurther(itemDataType layer, int c, int r) => layer == itemDataType.jumperline
        ? IsOnJumpLine(c, r)
        : linkGirdsDict.GetValueOrDefault(LinkGirds_GetId(layer, c, r)) is { Count: > 1 };

    bool IsOnJumpLine(int c, int r) => jumpLineDict.Values.Any(line => line.Contains(Utils.Coordinate2Int(c, r)));

    bool Fits(ImmutableArray<FootprintCell> footprint, int pCol, int pRow)
    {
        foreach (var cell in footprint)
            if (!IsOnGrid(pCol + cell.Dx, pRow + cell.Dy))
                return false;
        return true;
    }

    void Fill(N_ItemConfig itemConfig, FootprintCell part, int c, int r)
    {
        if (part is { Dx: 0, Dy: 0 })
        {
            SetItemConfig(c, r, itemConfig.dataType, itemConfig);
            SetInitExValue(itemConfig, c, r);
            Raise(EventNames.EVENT_REFRESH_ITEM, c, r, itemConfig);
        }
        else
        {
            SetItemConfig(c, r, itemConfig.dataType, part.Id == Nothing ? null : N_ItemConfigs.Instance.GetItemConfig(part.Id));
            Raise(EventNames.EVENT_DEL_ITEM, c, r, itemConfig.dataType);
        }

        // An arrow can't share its cell with a spawner, nor a piece with the ice of the one before.
        if (itemConfig.dataType == itemDataType.gravity)
            Clear(itemDataType.drop);
        else if (itemConfig.dataType == itemDataType.middileJewel)
            Clear(itemDataType.jewelDecorate);

        void Clear(itemDataType layer)
        {
            SetItemId(c, r, layer, Nothing);
            Raise(EventNames.EVENT_DEL_ITEM, c, r, layer);
        }
    }
}
