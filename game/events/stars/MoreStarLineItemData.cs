/// <summary>The levels in one line of the more-stars list.</summary>
public sealed record MoreStarLineItemData(IReadOnlyList<MoreStarBtnData> btnDatas);
