using ZintaroEngine;

/// <summary>Holds what the player has reached in each live event. The tables must be loaded before it is first asked for.</summary>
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
    public DiscountGiftPackData discountGiftPackData { get; } = new();
    public CollectMissionData collectJewelMission { get; } = new(collectID.collectJewel);
    public CollectMissionData makePowerUpJewelMission { get; } = new(collectID.makePowerUp);
    public SuperTreasureData superTreasureData { get; } = new();
    public WinningStreakData winningStreakData { get; } = new();
    public TurtleData turtleData { get; } = new();

    /// <summary>The events that read stored values, in the order in which they do.</summary>
    public IEventData[] Loaded =>
    [
        towerData, seasonData, festivalDataMan, switchRuntimeMan, goldPigData, loopLevelData, collectJewelMission, makePowerUpJewelMission,
        discountGiftPackData, snailRacingData, superTreasureData, winningStreakData,
    ];

    /// <summary>The events in the save dictionary, in the order in which they are written.</summary>
    public IEventData[] Saved =>
    [
        towerData, seasonData, festivalDataMan, switchRuntimeMan, goldPigData, discountGiftPackData, collectJewelMission, makePowerUpJewelMission,
    ];

    /// <summary>The events in the save dictionary, in the order in which they are read back.</summary>
    public IEventData[] Restored =>
    [
        towerData, goldPigData, seasonData, festivalDataMan, discountGiftPackData, collectJewelMission, makePowerUpJewelMission, switchRuntimeMan,
    ];

    /// <summary>The events that a new game resets. The piggy bank survives it.</summary>
    public IEventData[] Forgotten =>
    [
        towerData, loopLevelData, seasonData, festivalDataMan, discountGiftPackData, switchRuntimeMan, collectJewelMission,
        makePowerUpJewelMission, snailRacingData, superTreasureData, winningStreakData,
    ];

    /// <summary>What a new period of this event resets; null if nothing. The snail race is reset when it opens.</summary>
    public IEventData? PeriodicDataOf(switchType type) => type switch
    {
        switchType.tower => towerData,
        switchType.season => seasonData,
        switchType.goldenPigCoin => goldPigData,
        switchType.loopLevel => loopLevelData,
        switchType.discountGiftPack => discountGiftPackData,
        switchType.superTreasure => superTreasureData,
        _ => (IEventData?)MissionOf(type) ?? festivalDataMan.GetFestivalData((int)type),
    };

    /// <summary>Null for an event that is no collection mission.</summary>
    public CollectMissionData? MissionOf(switchType type) => type switch
    {
        switchType.collectJewelMission => collectJewelMission,
        switchType.makePowerUpJewelMission => makePowerUpJewelMission,
        _ => null,
    };

    /// <summary>The number in the red dot of an event's icon.</summary>
    public int ActivityCollectShowRedByList(SwitchFlatBuf row) => switchRuntimeMan.AwardCountNotGet((switchType)row.ActivityID);
}
