namespace ZintaroTools;

/// <summary>The points of one corner piece, for markers.</summary>
public sealed class GetPoint
{
    /// <param name="roadDir">Makes no difference.</param>
    public List<getroad.PosPair> GetPosList(getroad.RoadDir roadDir, float girdWidth, int n) =>
        getroad.GetCornerOffsetPairs(girdWidth, n)
            .ConvertAll(static pair => new getroad.PosPair(new Vector3(pair.offset0, 0), new Vector3(pair.offset1, 0)));
}
