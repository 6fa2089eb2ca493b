/// <summary>One of the header's three slots for targets, together with its twin on the panel at the start of the level.</summary>
public sealed class HeaderTarget(int index, SceneObject topGo, SceneObject bannerGo, FruitCounter topFruitCounter, FruitCounter bannerFruitCounter)
{
    public int index { get; } = index;

    /// <summary>Flights land here.</summary>
    public SceneObject topGo { get; } = topGo;

    public SceneObject bannerGo { get; } = bannerGo;

    public FruitCounter topFruitCounter { get; } = topFruitCounter;

    public FruitCounter bannerFruitCounter { get; } = bannerFruitCounter;

    /// <summary>Null while the slot is not in use.</summary>
    public LevelTargetInfo? targetInfo { get; private set; }

    /// <summary>The flights that have yet to arrive. <see cref="targetInfo"/> has counted them, the counter has not.</summary>
    internal int OnTheWay { get; set; }

    public void SetTargetInfo(LevelTargetInfo? targetInfo) => this.targetInfo = targetInfo;
}
