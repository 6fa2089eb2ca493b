using System.Collections.Immutable;

namespace VoZurovaRevevo.Triple;

/// <summary>Hides a block of cells until its ghost has been given enough of one item.</summary>
public sealed partial class EleGhostWall : EleBase
{
    /// <summary>The item of a record that the editor has not filled in yet.</summary>
    const int Unset = -1;

    /// <summary>In seconds: the ghost's joy at an arrival, and the sparks after it; its leaving, and the fall of the stones after it.</summary>
    const float JoyTime = 0.3f, SparkTime = 0.5f, LeaveTime = 0.6f, CrumbleTime = 1.5f;

    /// <summary>While the ghost leaves, the board behind the wall is already in play, and shows through.</summary>
    const float Thinned = 0.55f;

    GhostWallItemConf? _wallItemConf;

    /// <summary>The arrivals that the ghost is glad about just now.</summary>
    int _hitAniSigh;

    /// <summary>Its lower left cell.</summary>
    public int col { get; set; } = -1;

    /// <inheritdoc cref="col"/>
    public int row { get; set; } = -1;

    /// <summary>What it collects.</summary>
    public N_ItemConfig? targetItemConfig { get; private set; }

    public int targetNum { get; private set; } = 10;

    /// <summary>How many are still to arrive.</summary>
    public int lastNum { get; private set; } = 10;

    /// <summary>How many are still to be sent.</summary>
    public int needCollectNum { get; set; } = 10;

    /// <summary>Whether it takes more just now. On a screen of a tall level that is not shown yet it waits until the player sees it.</summary>
    public bool IsHungry => needCollectNum > 0 && row >= QvMapData.Instance.bottom && row <= QvMapData.Instance.top;

    /// <summary>The cells that it hides, counted from its own.</summary>
    public ImmutableArray<FootprintCell> girdSize { get; private set; } = [];

    static EventSystem Events => EventSystem.Instance;

    public void Init(int c, int r, N_ItemConfig pItemConfig)
    {
        col = c;
        row = r;
        itemConfig = pItemConfig;
        Position = new Vector3(col, row, 0);
        _wallItemConf = pItemConfig.dynamicValue as GhostWallItemConf;
        var wish = _wallItemConf ?? new GhostWallItemConf();
        targetItemConfig = N_ItemConfigs.Instance.GetItemConfig(wish.collectItemId);
        girdSize = pItemConfig.GetNeedsGirds();

        // A wall that asks for something unknown would never open, so it is left out.
        Object.Active = targetItemConfig is not null;
        targetNum = lastNum = needCollectNum = Object.Active ? Math.Max(1, wish.collectNum) : 0;
        if (!Object.Active)
            return;
        SetCover(true);
        UpdateDiaply();
    }

    /// <summary>Sets it up anew in its place, as the editor does when a setting changes.</summary>
    public void SetItemConfig(N_ItemConfig record)
    {
        if (record.dynamicValue is not GhostWallItemConf { collectItemId: Unset })
            Init(col, row, record);
    }

    public bool CheckTarget(N_ItemConfig? destoryItem)
    {
        if (destoryItem is not null)
            return CheckTarget(destoryItem.itemType);
        DebugWrap.LogError("destory item is null");
        return false;
    }

    public bool CheckTarget(itemType t) => t == targetItemConfig?.itemType;

    /// <summary>The colour of what it collects, if that is a jewel.</summary>
    public jewelColor GetJewelColor() =>
        _wallItemConf is not null && targetItemConfig is { } item ? GameEnumFunc.GetJewelColorByItemType(item.itemType) : jewelColor.NONE;

    /// <summary>One has arrived.</summary>
    public void CollectItem()
    {
        numText.Text = $"{--lastNum}";
        Events.PlaySound("ghostWallCollcectSound");
        if (lastNum <= 0)
            SetCover(false);
        StartRoutine(lastNum > 0 ? ShowArrival() : Break());
    }

    void SetCover(bool covers) => Events.PushEvent(EventNames.SET_GHOSTWALL_BECOVER_FLAG, new GhostWallCells(col, row, girdSize, covers));

    IEnumerator<Wait> ShowArrival()
    {
        var sparks = HitEffect.Copy(HitEffect.Parent);
        sparks.Active = true;
        picani.Play("GhostWall_jewel");
        if (_hitAniSigh++ == 0 && !ghostani.IsPlayingClip(Glad))
            ghostani.Play(Glad);
        yield return Wait.Seconds(JoyTime);

        if (--_hitAniSigh == 0 && lastNum > 0)
            ghostani.Play(Standby);
        yield return Wait.Seconds(SparkTime);
        sparks.Destroy();
    }

    IEnumerator<Wait> Break()
    {
        using (Turn.Hold("ghost wall"))
        {
            collectItemPos.Active = false;
            Events.PlaySound("ghostWallDisappearSound");
            ghostPic.Layer = Layers.Effect;
            ghostani.Play("GhostWall_die");
            foreach (var tile in backGroundGoList)
                tile.Get<SpriteView>()!.FadeTo(Thinned, LeaveTime);
            yield return Wait.Seconds(LeaveTime);
        }

        _rim.Enabled = false;
        foreach (var tile in backGroundGoList)
            tile.Get<SpriteView>()!.Enabled = false;
        foreach (var stones in backGroundGoBreakList)
            stones?.Active = true;
        yield return Wait.Seconds(CrumbleTime);
        Object.Destroy();
    }

    [ElementRule(itemType.GHOSTWALL)]
    static string? Check(PlacedElement wall) => wall.Record.dynamicValue switch
    {
        GhostWallItemConf { collectItemId: var id } when N_ItemConfigs.Instance.GetItemConfig(id) is null => $"a ghost wall asks for the unknown item {id}",
        GhostWallItemConf { collectNum: < 1 } => "a ghost wall asks for fewer than 1 item",
        _ => null,
    };
}
