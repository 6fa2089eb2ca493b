using static CrownRankingDlgControl;
using static CrownRankingItemControl;

/// <summary>The player's own row, pinned over the lower end of a list. A click on it scrolls the list there.</summary>
public sealed class CrownRankingSelfControl : Component
{
    /// <summary>With the dotted line above the row.</summary>
    public const float Height = RankingRow.Height + 24;

    RankingRow _row = null!;
    RankingType _type;

    public RankingEntry? Data { get; private set; }

    /// <summary>Adds a hidden one.</summary>
    public static CrownRankingSelfControl On(SceneObject list, RankingType type)
    {
        var made = new SceneObject("own row", list) { Active = false };
        var self = made.Add<CrownRankingSelfControl>(panel => panel._type = type);
        made.Add<Frame>().Hold(Anchor.BottomLeft, Vector2.Zero, new Vector2(0, -1));
        self.Widen(false);
        Layout.PictureOn(made, "rank_divider").Frame.Fill();

        var row = new SceneObject("row", made);
        row.Add<Frame>().Fill(top: Height - RankingRow.Height);
        self._row = RankingRow.On(row, type, self.OnHeadClick);
        Layout.Pressable(row, self.OnClick);
        return self;
    }

    /// <summary>Takes the room of the scroll bar too, while there is none.</summary>
    internal void Widen(bool isWide) =>
        Get<Frame>()!.Size = new Vector2(Object.Parent!.Get<Frame>()!.Size.X - (isWide ? 0 : Layout.TrackRoom), Height);

    public void SetInfo(RankingEntry data)
    {
        Object.Active = true;
        _row.Show(Data = data);
    }

    public void OnClick() => EventSystem.Instance.PushEvent(
        EventNames.EVENT_MOVE_RANKING_SCROLLVIEW,
        _type == RankingType.Star ? WindowType.StarRanking : WindowType.CrownRanking,
        _type == RankingType.CrownGroup ? CrownRankingType.GroupRanking : CrownRankingType.TotalRanking,
        Data?.rank ?? 0);

    public void OnHeadClick() => EventSystem.Instance.PushEvent(EventNames.EVENT_OPEN_PLAYERINFO_DLG);
}
