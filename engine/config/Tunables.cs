namespace VoZurovaRevevo.Triple;

/// <summary>The keys of the engine tunables, in alphabetical order; what each is for stands beside its value in the tables.</summary>
public static class Tunables
{
    /// <summary>The ending of the keys that describe the second way in which jewels move.</summary>
    public const string SecondMotion = "_b";

    public const string AdOpenLevel = nameof(AdOpenLevel);
    public const string AddMoveTimesMax = nameof(AddMoveTimesMax);
    public const string AdmobInitLevel = nameof(AdmobInitLevel);
    public const string AppraiseOpenLevel = nameof(AppraiseOpenLevel);
    public const string AutoOpenLevel = nameof(AutoOpenLevel);
    public const string AutoOpenLevelTime = nameof(AutoOpenLevelTime);
    public const string BounceWaitTime = nameof(BounceWaitTime);
    public const string DamageToBossBlueJewel = nameof(DamageToBossBlueJewel);
    public const string DamageToBossGreenJewel = nameof(DamageToBossGreenJewel);
    public const string DamageToBossOrangeJewel = nameof(DamageToBossOrangeJewel);
    public const string DamageToBossPinkJewel = nameof(DamageToBossPinkJewel);
    public const string DamageToBossRedJewel = nameof(DamageToBossRedJewel);
    public const string DamageToBossYellowJewel = nameof(DamageToBossYellowJewel);
    public const string FireSpreadThreshold = nameof(FireSpreadThreshold);
    public const string FirstFial = nameof(FirstFial);
    public const string FirstPass = nameof(FirstPass);
    public const string FixedMinColForCameraSize = nameof(FixedMinColForCameraSize);
    public const string FreeGetMoveLevel = nameof(FreeGetMoveLevel);
    public const string GetInfiniteLiftLevel = nameof(GetInfiniteLiftLevel);
    public const string InterstitialVideoOpenLevel = nameof(InterstitialVideoOpenLevel);
    public const string JewelForwardDYEShakeTime = nameof(JewelForwardDYEShakeTime);
    public const string JewelForwardOrbShakeTime = nameof(JewelForwardOrbShakeTime);
    public const string LevelBannerLevel = nameof(LevelBannerLevel);
    public const string LevelPlayVideoAdForItem = nameof(LevelPlayVideoAdForItem);
    public const string OldFial = nameof(OldFial);
    public const string OldPass = nameof(OldPass);
    public const string OneLevelFailMax = nameof(OneLevelFailMax);
    public const string OneLevelFailPlayVideoMax = nameof(OneLevelFailPlayVideoMax);
    public const string QuickEndLevel = nameof(QuickEndLevel);
    public const string RankingOpenLevel = nameof(RankingOpenLevel);
    public const string ScoreNeed = nameof(ScoreNeed);
    public const string ShowMoveTime = nameof(ShowMoveTime);
    public const string ShowScale = nameof(ShowScale);
    public const string WatchAdGetCoinLevel = nameof(WatchAdGetCoinLevel);
    public const string WinningStreakOpenLevel = nameof(WinningStreakOpenLevel);
    public const string adAwardItemLine = nameof(adAwardItemLine);
    public const string adAwardItemThreeMove = nameof(adAwardItemThreeMove);
    public const string adAwardItemWindMill = nameof(adAwardItemWindMill);
    public const string adAwardItemdoublieMissile = nameof(adAwardItemdoublieMissile);
    public const string addBlastWaitTime = nameof(addBlastWaitTime);
    public const string api_service_url = nameof(api_service_url);
    public const string autoPopup = nameof(autoPopup);
    public const string battery_hit_interval = nameof(battery_hit_interval);
    public const string battery_shake_time = nameof(battery_shake_time);
    public const string bounce_height = nameof(bounce_height);
    public const string bounce_time = nameof(bounce_time);
    public const string changeJewelTime = nameof(changeJewelTime);
    public const string changeJewelWaitTime = nameof(changeJewelWaitTime);
    public const string conveyorCount = nameof(conveyorCount);
    public const string conveyorGirdWidth = nameof(conveyorGirdWidth);
    public const string conveyorMovingSpeed = nameof(conveyorMovingSpeed);
    public const string dailyTaskABVersionCode = nameof(dailyTaskABVersionCode);
    public const string damageToBossEffect = nameof(damageToBossEffect);
    public const string decay_level_reduce = nameof(decay_level_reduce);
    public const string decay_move_interval_1 = nameof(decay_move_interval_1);
    public const string decay_move_interval_2 = nameof(decay_move_interval_2);
    public const string decay_rat_1 = nameof(decay_rat_1);
    public const string decay_rat_2 = nameof(decay_rat_2);
    public const string decay_type = nameof(decay_type);
    public const string drop_continuity = nameof(drop_continuity);
    public const string drop_gravity = nameof(drop_gravity);
    public const string drop_speed_max = nameof(drop_speed_max);
    public const string drop_speed_x = nameof(drop_speed_x);
    public const string drop_speed_y = nameof(drop_speed_y);
    public const string drop_speed_z = nameof(drop_speed_z);
    public const string drop_stop_time = nameof(drop_stop_time);
    public const string ghostCollectInterval = nameof(ghostCollectInterval);
    public const string goldLifeRecoveryCost = nameof(goldLifeRecoveryCost);
    public const string goldLifeRecoveryHour = nameof(goldLifeRecoveryHour);
    public const string goldLifeRecoveryMinute = nameof(goldLifeRecoveryMinute);
    public const string goldLifeRecoverySecond = nameof(goldLifeRecoverySecond);
    public const string goldenPigCoinCanBuy = nameof(goldenPigCoinCanBuy);
    public const string goldenPigCoinEasy = nameof(goldenPigCoinEasy);
    public const string goldenPigCoinMax = nameof(goldenPigCoinMax);
    public const string goldenPigCoinNormal = nameof(goldenPigCoinNormal);
    public const string goldenPigCoinhard = nameof(goldenPigCoinhard);
    public const string gravity_add = nameof(gravity_add);
    public const string gravity_decay = nameof(gravity_decay);
    public const string gravity_region = nameof(gravity_region);
    public const string interstitialAdAwardCount = nameof(interstitialAdAwardCount);
    public const string interstitialAdAwardid = nameof(interstitialAdAwardid);
    public const string interstitialAdAwardminute = nameof(interstitialAdAwardminute);
    public const string interstitialAdAwardnum = nameof(interstitialAdAwardnum);
    public const string interstitialAdAwardrat = nameof(interstitialAdAwardrat);
    public const string level_ads_level = nameof(level_ads_level);
    public const string level_ads_times = nameof(level_ads_times);
    public const string lifeRecoveryHour = nameof(lifeRecoveryHour);
    public const string lifeRecoveryMinute = nameof(lifeRecoveryMinute);
    public const string lifeRecoverySecond = nameof(lifeRecoverySecond);
    public const string mapOffsetY = nameof(mapOffsetY);
    public const string maxGoldLife = nameof(maxGoldLife);
    public const string maxLife = nameof(maxLife);
    public const string minJewelType = nameof(minJewelType);
    public const string moveUseTimeOnConveyor = nameof(moveUseTimeOnConveyor);
    public const string mulDisplayMoveTime = nameof(mulDisplayMoveTime);
    public const string recoveryCostPerLife = nameof(recoveryCostPerLife);
    public const string rocketGunInterval = nameof(rocketGunInterval);
    public const string rocketGunWait = nameof(rocketGunWait);
    public const string showShadow = nameof(showShadow);
    public const string soilHitInterval = nameof(soilHitInterval);
    public const string specailLevelSeasonItemDropNum = nameof(specailLevelSeasonItemDropNum);
    public const string sweageTankBreakTime = nameof(sweageTankBreakTime);
    public const string swipeMinVelocity = nameof(swipeMinVelocity);
    public const string targetFlyScale = nameof(targetFlyScale);
    public const string targetFlyScaleTime = nameof(targetFlyScaleTime);
    public const string togetherTime = nameof(togetherTime);
    public const string togetherWaitTime = nameof(togetherWaitTime);
    public const string towerMoveTime = nameof(towerMoveTime);
    public const string upgradeAwardLifeTime = nameof(upgradeAwardLifeTime);
    public const string waitTimeAfterTogether = nameof(waitTimeAfterTogether);

    /// <summary>The keys that describe how jewels move; each has a twin for the second motion.</summary>
    public static readonly IReadOnlyList<string> Motion =
    [
        changeJewelTime, decay_type, drop_speed_x, drop_speed_y, drop_speed_z, drop_speed_max, drop_gravity, drop_continuity, gravity_add,
        gravity_region, gravity_decay, bounce_time, bounce_height, drop_stop_time, togetherTime, togetherWaitTime, waitTimeAfterTogether,
    ];

    /// <summary>The keys of the awards after an advertisement; each is followed by the number of its award, from 1.</summary>
    public static readonly IReadOnlyList<string> OfAwards =
        [interstitialAdAwardid, interstitialAdAwardnum, interstitialAdAwardminute, interstitialAdAwardrat];
}
