/// <summary>Holds what the player has reached in each live event.</summary>
public sealed class ActivityData : Singleton<ActivityData>
{
    public TowerData towerData { get; } = new();
    public SeasonData seasonData { get; } = new();
    public AdData adData { get; } = new();
    public GoldPigData goldPigData { get; } = new();
    public LoopLevelData loopLevelData { get; } = new();
    public SwitchRuntimeMan switchRuntimeMan { get; } = new();
    public FestivalDataMan festivalDataMan { get; } = new();
    public SnailRacingData snailRacingData { get; } = new();
    public CollectMissionData collectJewelMission { get; } = new();
    public CollectMissionData makePowerUpJewelMission { get; } = new();
    public TurtleData turtleData { get; } = new();
    public SuperTreasureData superTreasureData { get; } = new();
    public DiscountGiftPackData discountGiftPackData { get; } = new();
    public WinningStreakData winningStreakData { get; } = new();

    /// <summary>Null for an event that is no collection mission.</summary>
    public CollectMissionData? MissionOf(GameEnum.switchType type) => type switch
    {
        GameEnum.switchType.collectJewelMission => collectJewelMission,
        GameEnum.switchType.makePowerUpJewelMission => makePowerUpJewelMission,
        _ => null,
    };
}
