using System.Collections.Immutable;

namespace VoZurovaRevevo.Triple;

/// <summary>A greedy snake takes as many cells as its settings say, in the direction that they say.</summary>
public sealed class GluttonousSnakeItemConfig : N_ItemConfig
{
    const int HeadId = 2000, BodyId = 2002;

    public override QvVector2Int GetRandomCoords() => DrawCell();

    public override ImmutableArray<FootprintCell> GetNeedsGirds()
    {
        // The cells of its body have no settings and stand for themselves.
        if (dynamicValue is not GluttonousSnakeItemConf snake)
            return girdsInfo ?? [new FootprintCell(0, 0, id)];

        var step = ChainItemInfo.GetNextOffset(snake.dir);
        var cells = ImmutableArray.CreateBuilder<FootprintCell>(snake.length + 1);
        for (var i = 0; i <= snake.length; i++)
            cells.Add(new FootprintCell(i * step.x, i * step.y, i == 0 ? HeadId + lev : BodyId));
        return cells.MoveToImmutable();
    }
}
