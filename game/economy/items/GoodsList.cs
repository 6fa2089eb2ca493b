/// <summary>Lists what is sold, in even rows.</summary>
static class GoodsList
{
    const int LongestRow = 4;

    /// <param name="inHours">Whether free times are written in hours, as in the shop, and not in minutes, as on a reward.</param>
    public static void On(Layout place, List<GameItemConf> goods, bool inHours)
    {
        const float onlyRow = 156, oneOfSeveral = 136;
        if (goods.Count == 0)
            return;
        var rows = (goods.Count + LongestRow - 1) / LongestRow;
        foreach (var some in goods.Chunk((goods.Count + rows - 1) / rows))
        {
            var row = place.Row(gap: 36);
            foreach (var item in some)
            {
                var icon = ItemIconControl.On(row.Object, rows == 1 ? onlyRow : oneOfSeveral);
                icon.SetInfo(item, showBg: false, showNum: true);
                if (inHours && item.minute > 0)
                    icon.countText.Text = TimeForm.Span(item.minute);
            }
        }
    }
}
