using static VoZurovaRevevo.Triple.StoredField;

namespace VoZurovaRevevo.Triple;

/// <content>The values that outlive the program.</content>
public sealed partial class TripleEngineData
{
    /// <summary>All of them, in the order in which they are loaded and stand in the save text.</summary>
    static readonly StoredField[] StoredFields =
    [
        Number(Configure.first_pay, d => d.firstPay, (d, v) => d.firstPay = v),
        Number(Configure.remove_ad, d => d.removeAd, (d, v) => d.removeAd = v),
        Number(Configure.first_loading, d => d.firstLoading, (d, v) => d.firstLoading = v),
        Number(Configure.player_coin, d => d.playerCoin, (d, v) => d.playerCoin = v),
        Number(Configure.opened_level, d => d.openedLevel, (d, v) => d.openedLevel = v) with { AtFirst = 1, WhenAbsent = 1 },
        Number(Configure.completed_level, d => d.completedLevel, (d, v) => d.completedLevel = v) with { Stays = true },
        Number(Configure.single_breaker, d => d.singleBreaker, (d, v) => d.singleBreaker = v) with { AtFirst = 1 },
        Number(Configure.row_breaker, d => d.rowBreaker, (d, v) => d.rowBreaker = v) with { AtFirst = 1 },
        Number(Configure.column_breaker, d => d.columnBreaker, (d, v) => d.columnBreaker = v) with { AtFirst = 1 },
        Number(Configure.rainbow_breaker, d => d.rainbowBreaker, (d, v) => d.rainbowBreaker = v) with { AtFirst = 1 },
        Number(Configure.oven_breaker, d => d.ovenBreaker, (d, v) => d.ovenBreaker = v) with { AtFirst = 1 },
        Number(Configure.five_moves, d => d.fiveMoves, (d, v) => d.fiveMoves = v) with { AtFirst = 1 },
        Number(Configure.begin_five_moves, d => d.beginEffectOne, (d, v) => d.beginEffectOne = v) with { AtFirst = 1 },
        Number(Configure.begin_rainbow, d => d.beginEffectThree, (d, v) => d.beginEffectThree = v) with { AtFirst = 1 },
        Number(Configure.begin_bomb_breaker, d => d.beginEffectTwo, (d, v) => d.beginEffectTwo = v) with { AtFirst = 1 },
        Number(Configure.start_award_id, d => d.startAwardId, (d, v) => d.startAwardId = v),
        Text(Configure.activity_ids, d => d.activityIds, (d, v) => d.activityIds = v),
        Text(Configure.hardlevel_data, d => d.hardLevelData, (d, v) => d.hardLevelData = v),
        Number(Configure.ADFORITEM_FLAG_HITONE, d => d._adForItemHitOneCount, (d, v) => d._adForItemHitOneCount = v) with { Copied = false },
        Number(Configure.ADFORITEM_FLAG_HICROSS, d => d._adForItemHitCrossCount, (d, v) => d._adForItemHitCrossCount = v) with { Copied = false },
        Number(Configure.ADFORITEM_FLAG_GLOVE, d => d._adForItemGloveCount, (d, v) => d._adForItemGloveCount = v) with { Copied = false },
        Number(Configure.ADFORITEM_FLAG_RESET, d => d._adForItemResetCount, (d, v) => d._adForItemResetCount = v) with { Copied = false },
        Number(Configure.level_gifts_taken, d => d._levelGiftsTaken, (d, v) => d._levelGiftsTaken = v),
    ];

    int _adForItemHitOneCount;
    int _adForItemHitCrossCount;
    int _adForItemGloveCount;
    int _adForItemResetCount;
    int _levelGiftsTaken;

    /// <summary>A bit for each gift on the map that was given.</summary>
    public int LevelGiftsTaken
    {
        get => _levelGiftsTaken;
        set => Save(Configure.level_gifts_taken, value);
    }

    /// <summary>1 once the player bought something.</summary>
    public int firstPay { get; private set; }

    /// <summary>1 once the player bought the end of all ads.</summary>
    public int removeAd { get; private set; }

    /// <summary>1 once the first level was entered.</summary>
    public int firstLoading { get; private set; }

    public int playerCoin { get; private set; }

    /// <summary>The highest level that the player may play.</summary>
    public int openedLevel { get; set; }

    public int completedLevel { get; set; }

    /// <summary>Progress along the star chests.</summary>
    public int startAwardId { get; private set; }

    /// <summary>The gifts of activities that were taken, joined by ":".</summary>
    public string activityIds { get; private set; } = "";

    /// <summary>The stars and gifts of hard levels as earlier versions stored them.</summary>
    public string hardLevelData { get; private set; } = "";

    // Boosters as earlier versions counted them; today's are records of their own.
    public int singleBreaker { get; private set; }
    public int rowBreaker { get; private set; }
    public int columnBreaker { get; private set; }
    public int rainbowBreaker { get; private set; }
    public int ovenBreaker { get; private set; }
    public int fiveMoves { get; private set; }
    public int beginEffectOne { get; private set; }
    public int beginEffectTwo { get; private set; }
    public int beginEffectThree { get; private set; }

    /// <summary>The hammers that videos gave today.</summary>
    public int AdForItemHitOneCount
    {
        get => _adForItemHitOneCount;
        set => Save(Configure.ADFORITEM_FLAG_HITONE, value);
    }

    /// <summary>The cross hits that videos gave today.</summary>
    public int AdForItemHitCrossCount
    {
        get => _adForItemHitCrossCount;
        set => Save(Configure.ADFORITEM_FLAG_HICROSS, value);
    }

    /// <summary>The gloves that videos gave today.</summary>
    public int AdForItemGloveCount
    {
        get => _adForItemGloveCount;
        set => Save(Configure.ADFORITEM_FLAG_GLOVE, value);
    }

    /// <summary>The board resets that videos gave today.</summary>
    public int AdForItemResetCount
    {
        get => _adForItemResetCount;
        set => Save(Configure.ADFORITEM_FLAG_RESET, value);
    }
}
