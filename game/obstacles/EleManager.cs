namespace VoZurovaRevevo.Triple;

/// <summary>Knows the obstacles of the level in play, each kind in the order of their creation. None registers yet.</summary>
public sealed class EleManager : Singleton<EleManager>
{
    public List<EleTrophy> trophyList { get; } = [];
    public List<EleGhostWall> ghostWallList { get; } = [];
    public List<EleFishTank> fishTankList { get; } = [];
    public List<EleFlower> flowerList { get; } = [];
    public List<EleCatBackpack> catBackpack { get; } = [];
    public List<EleMole> moleList { get; } = [];
    public List<EleCrate> colorCrateList { get; } = [];
    public List<EleRocketGun> rocketGunList { get; } = [];

    /// <summary>The squirrel.</summary>
    public EleDog? dog { get; set; }

    public List<EleBoss> bossList => BossHandle.Instance.bossList;

    /// <summary>Whether an obstacle acts by itself after moves.</summary>
    public bool HasAutoProcessEle() => moleList.Count > 0 || bossList.Count > 0 || catBackpack.Count > 0;

    /// <summary>Whether an obstacle waits for jewels of its colour.</summary>
    public bool EleRelatedJewelsWithUnCertainColor() => ghostWallList.Count > 0 || trophyList.Count > 0;
}
