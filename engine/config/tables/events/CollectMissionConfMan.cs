using VoZurovaRevevo;
using ZintaroEngine;

/// <summary>Knows the ladders of the collection missions.</summary>
public sealed class CollectMissionConfMan : ConfMan<CollectionMissionFlatBuf>
{
    readonly Dictionary<int, MissionLevelInfo> _collectJewelConf = [];
    readonly Dictionary<int, MissionLevelInfo> _makePowerUpConf = [];
    readonly Dictionary<int, MissionLevelInfo> _collectJewelConf2 = [];

    public IReadOnlyDictionary<int, MissionLevelInfo> CollectJewelConf => _collectJewelConf;
    public IReadOnlyDictionary<int, MissionLevelInfo> MakePowerUpConf => _makePowerUpConf;
    public IReadOnlyDictionary<int, MissionLevelInfo> CollectJewelConf2 => _collectJewelConf2;

    public MissionLevelInfo? GetLevelInfo(GameEnum.switchType type, int level, collectID collect) =>
        GetMissionConfDict(type, collect)?.GetValueOrDefault(level);

    public MissionLevelInfo? GetCollectJewelInfo(int level) => _collectJewelConf.GetValueOrDefault(level);

    public MissionLevelInfo? GetCollectJewelInfo2(int level) => _collectJewelConf2.GetValueOrDefault(level);

    public MissionLevelInfo? GetMakePowerUpInfo(int level) => _makePowerUpConf.GetValueOrDefault(level);

    /// <summary>The ladder of a mission; null for events that are none.</summary>
    public IReadOnlyDictionary<int, MissionLevelInfo>? GetMissionConfDict(GameEnum.switchType type, collectID collect) => type switch
    {
        GameEnum.switchType.makePowerUpJewelMission => _makePowerUpConf,
        GameEnum.switchType.collectJewelMission => collect == collectID.collectJewel2 ? _collectJewelConf2 : _collectJewelConf,
        _ => null,
    };

    protected override void Clear()
    {
        _collectJewelConf.Clear();
        _makePowerUpConf.Clear();
        _collectJewelConf2.Clear();
    }

    protected override void Add(CollectionMissionFlatBuf row, int index)
    {
        var ladder = (collectID)row.ID switch
        {
            collectID.collectJewel => _collectJewelConf,
            collectID.makePowerUp => _makePowerUpConf,
            collectID.collectJewel2 => _collectJewelConf2,
            _ => null,
        };
        ladder?.Add(row.Level, new MissionLevelInfo
        {
            id = (collectID)row.ItemID,
            count = row.Count,
            level = row.Level,
            awardList = row.ReadAwards(),
        });
    }
}
