namespace Zintaro.UI;

/// <summary>Shows any number of rewards, in as few rows as there is room for and about as many in each.</summary>
public sealed class RewardRow : Component
{
    readonly List<RewardView> _views = [];
    RewardLook _look = null!;
    Grid _grid = null!;
    int _mostInRow;

    /// <summary>How many are shown.</summary>
    public int Count { get; private set; }

    /// <summary>One of them, to let it pop or fly.</summary>
    public RewardView this[int index] => _views[index];

    public void Show(IEnumerable<GameItemConf> awards) => Show(awards.Select(RewardFace.Of));

    public void Show(params IEnumerable<RewardFace> rewards)
    {
        Count = 0;
        foreach (var reward in rewards)
        {
            if (Count == _views.Count)
                _views.Add(RewardView.On(Object, _look));
            _views[Count++].Show(reward);
        }

        for (var i = Count; i < _views.Count; i++)
            _views[i].Show(null);
        _grid.Columns = Count == 0 ? 1 : DividedUp(Count, DividedUp(Count, _mostInRow));
    }

    internal static RewardRow On(SceneObject parent, float width, RewardLook look)
    {
        var place = new SceneObject("rewards", parent);
        var row = place.Add<RewardRow>();
        row._look = look;
        row._grid = place.Add<Grid>(grid => grid.Gap = look.Gap);
        row._mostInRow = Math.Max(1, (int)((width + look.Gap) / (look.Size + look.Gap)));
        return row;
    }

    static int DividedUp(int number, int by) => (number + by - 1) / by;
}
