using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <content>What is still going on, and what the player has done.</content>
public sealed partial class QvMapData
{
    public GameModes gameMode { get; set; }

    /// <summary>Whether all pieces have landed.</summary>
    public bool isLanded { get; set; }

    /// <summary>The acorns that fly across the board.</summary>
    public int flyPowCount { get; set; }

    /// <summary>The pieces that obstacles threw and that have not landed.</summary>
    public int ejectCount { get; set; }

    public bool isDyeShooting { get; set; }

    /// <summary>While above 0, pieces keep still and nothing new falls.</summary>
    public int eventCountSkipJewelUpdate { get; set; }

    /// <summary>While above 0, the player can't swap.</summary>
    public int eventCountSkipJewelSwip { get; set; }

    /// <summary>While above 0, nobody looks whether moves are left.</summary>
    public int eventCountSkipNoMoveCheck { get; set; }

    public bool allowMove { get; set; }

    /// <summary>While set, pieces hold still.</summary>
    public bool JewelTogether { get; set; }

    public int ComboCount { get; set; }

    /// <summary>The hits since the last swap.</summary>
    public int comboHitCounter { get; set; }

    public int score { get; set; }

    /// <summary>Numbers what obstacles throw.</summary>
    public int ejectIndex { get; set; }

    /// <summary>The missiles, darts and shots on their way.</summary>
    public int flyingEleCount { get; set; }

    /// <summary>When the last of them started.</summary>
    public float lastFlyEleTime { get; set; }

    /// <summary>Whether an effect hits the whole board.</summary>
    public bool hitingAll { get; set; }

    /// <summary>Whether a big windmill hits the whole board.</summary>
    public bool hitingAllByBigWindmill { get; set; }

    /// <summary>Set by each move for obstacles that act once a move.</summary>
    public bool updateOnce { get; set; }

    /// <summary>The same for fire.</summary>
    public bool UpdateOnceFire { get; set; }

    /// <summary>Numbers the effects that hit.</summary>
    public int effectHitIndex { get; set; }

    /// <summary>Whether something collected or thrown is in the air.</summary>
    public bool IsFly { get; set; }

    /// <summary>Whether the board shakes; teleporters wait for it.</summary>
    public bool shakeOrbWaitTimeBoo { get; set; }

    /// <summary>Whether a bomb and a line blaster go off together; teleporters wait for it.</summary>
    public bool IsEffectBombTime { get; set; }

    /// <summary>The lock on the level's torch switches.</summary>
    public int switchLock { get; set; }

    /// <summary>The moves that the player made.</summary>
    public int visiableMoveCount { get; set; }

    /// <summary>The moves that are left.</summary>
    public int moveCount { get; set; }

    /// <summary>The same, as fire and torches read it.</summary>
    public int moveCountRef { get; set; }

    /// <summary>How much the level helps the player now.</summary>
    public int dropDecayNum { get; set; }

    public int dropDecayRound { get; set; }

    /// <summary>The eggs that are still to come.</summary>
    public int BananaLeft { get; set; }

    public int BananaCount { get; set; }

    /// <summary>The free cells that fire can spread to.</summary>
    public int availableGirdCount { get; set; }

    /// <summary>The booster that is being used, or the empty text.</summary>
    public string activeBooster { get; set; } = "";

    public bool hintManagerVisiable { get; set; }
    public bool hintManagerNeedWaitGuide { get; set; }

    /// <summary>Whether nothing falls, flies or is thrown.</summary>
    public bool IsMapLanded() => isLanded && flyPowCount == 0 && ejectCount == 0;

    /// <summary>Readies the turn for a new level.</summary>
    public void Reset()
    {
        allowMove = true;
        IsEffectBombTime = false;
        eventCountSkipJewelUpdate = 0;
        eventCountSkipJewelSwip = 0;
        IsFly = false;
        ejectCount = 0;
        visiableMoveCount = 0;
        dropGravityInfoList.Clear();
        hitingAllByBigWindmill = false;
        dropDecayNum = 0;
        activeBooster = "";
        hintManagerVisiable = false;
        hintManagerNeedWaitGuide = false;
        ejectIndex = 0;
    }
}
