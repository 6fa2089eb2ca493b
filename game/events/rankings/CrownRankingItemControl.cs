/// <summary>A row in the list of a ranking. It is used again for another player when it has scrolled out of view.</summary>
public sealed class CrownRankingItemControl : Component
{
    public enum RankingType { Crown = 0, Star = 1, CrownGroup = 2 }

    RankingRow _row = null!;

    public RankingEntry? Data { get; private set; }

    public static void Furnish(SceneObject made, RankingType type)
    {
        var item = made.Add<CrownRankingItemControl>();
        item._row = RankingRow.On(made, type, item.OnHeadClick);
    }

    public void OnUpdateData(RankingEntry data) => _row.Show(Data = data);

    public void OnHeadClick() => EventSystem.Instance.PushEvent(EventNames.EVENT_OPEN_PLAYERINFO_DLG);
}
