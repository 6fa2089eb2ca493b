namespace VoZurovaRevevo.Triple;

/// <summary>Where a piece in this cell falls, and where it came from.</summary>
public sealed class GravityInfo(int col, int row, eleDir dir) : ChainNode<GravityInfo>(col, row, dir)
{
    public GravityInfo() : this(0, 0, eleDir.down)
    {
    }

    /// <summary>Whether new pieces may enter here, if nothing feeds the cell.</summary>
    public bool drop { get; set; } = true;

    /// <summary>Whether what is collected may leave here, if the cell feeds nothing.</summary>
    public bool dragonEnd { get; set; } = true;

    /// <summary>The next cell; past the end of the way, the one that would follow, written into the caller's scratch node.</summary>
    public static GravityInfo GetFakeNextGravityInfo(GravityInfo gravityInfo, GravityInfo fakeGravityInfo)
    {
        if (gravityInfo.next is { } next)
            return next;

        var step = GetNextOffset(gravityInfo.dir);
        fakeGravityInfo.col = gravityInfo.col + step.x;
        fakeGravityInfo.row = gravityInfo.row + step.y;
        fakeGravityInfo.dir = gravityInfo.dir;
        fakeGravityInfo.pre = gravityInfo;
        return fakeGravityInfo;
    }
}
