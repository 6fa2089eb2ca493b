/// <content>What happens and how it sounds: alone, or restarted in the pool when it is already playing.</content>
public sealed partial class SoundManager
{
    /// <summary>The board has no sound for this.</summary>
    public void PlayBoardLandedSound()
    {
    }

    public void PlayBoardMoveSound() => Once("WhipSound");
    public void PlayLevelClearedSound() => Once("MenuOpen2Click");
    public void PlayReadyGoSound() => Once("ReadyGoSound");
    public void PlayBombExplosionSound() => InPool("goldExplosionSound");
    public void Play_JewelSwap_Sound() => InPool("JewelSwapSound");
    public void PlayClickSound() => Once("buttonClick");
    public void ButtonClickAudio() => Once("buttonClick");
    public void PlayLaserClickSound() => Once("LaserClickSound");
    public void PlayLaserUseSound() => Once("LaserUseSound");
    public void PlayGameClickSound() => Once("PlayGameSound");
    public void PlayCreateBombSound() => InPool("createBombSound");
    public void PlayGoldExplosionSound() => InPool("GoldExplodeSound");
    public void PlayHitFireSound() => InPool("FireHitSound");
    public void PlayIncorrectMoveSound() => InPool("IncorrectMoveSound");
    public void Play_ItemHitOne_Sound() => InPool("ItemHitOneSound");
    public void Play_ItemReset_Sound() => InPool("ItemResetSound");
    public void Play_MissileLaunch_Sound() => Once("MissileLaunchSound");
    public void Play_MissileHit_Sound() => Once("MissileHitSound");
    public void Play_SpecCompose_Sound() => Once("SpecComposeSound");
    public void Play_ElephMengma_Sound() => InPool("ElephMengmaSound");
    public void Play_RockStatue_Sound() => InPool("RockStatueSound");
    public void Play_SquirrelEat_Sound() => InPool("SquirrelEatSound");
    public void Play_SquirrelStep_Sound() => InPool("SquirrelStepSound");
    public void Play_SquirrelEnd_Sound() => InPool("SquirrelEndSound");
    public void Play_SnowRemove_Sound() => InPool("SnowRemoveSound");
    public void Play_GrassExtend_Sound() => InPool("GrassExtendSound");
    public void Play_MagicJarCharging_Sound() => InPool("MagicJarChargingSound");
    public void Play_MagicJarBurst_Sound() => InPool("MagicJarBurstSound");
    public void Play_DartsFly_Sound() => Once("DartsFlySound");
    public void Play_BlastTime_Vox_Sound() => Once("BlastTimeSound");
    public void PlayLilipadDestroySound() => InPool("LilipadDestroySound");
    public void PlayGhostAppearSound() => InPool("GhostAppearSound");
    public void PlayGhost1DestroySound() => InPool("Ghost1DestroySound");
    public void PlayGhost2DestroySound() => InPool("Ghost2DestroySound");
    public void PlayGhost3DestroySound() => InPool("Ghost3DestroySound");
    public void PlayStarBigSound() => Once("UI_Operate_SUC1");
    public void PlayStarHitSound() => Once("UI_Operate_SUC");
    public void PlayGoToPackageSound() => InPool("GoToPackageSound");
    public void PlayUILockSound() => InPool("buttonLockClick");
    public void PlayUILuckyWheelSound() => InPool("UILuckyWheel");
    public void PlayLeafDestroySound() => InPool("LeafDestroySound");
    public void PlayOrbCreationSound() => Once("createOrbSound");
    public void PlayOrbExplosionSound0() => Once("OrbExplosionStartSound");
    public void PlayOrbExplosionSound() => Once("OrbExplosionBeamSound");
    public void PlayOrbExplosion1Sound() => Once("OrbExplosionEndSound");
    public void PlayOrbExplosion2Sound() => Once("OrbOrbExplosionSound");
    public void PlayDyeExplosion0Sound() => Once("DyeExplosionSound0");
    public void PlayDyeExplosion1Sound() => Once("DyeExplosionSound1");
    public void PlayDyeExplosion2Sound() => Once("DyeExplosionSound2");
    public void PlayLaserCreationSound() => Once("LaserCreationSound");
    public void PlayLaserExplosionSound() => Once("LaserExplosionSound");
    public void PlayButterflyHitSound() => Once("ButterflyHitSound");
    public void PlayPuzzleRevealSound() => InPool("PuzzleRevealSound");
    public void PlayPuzzleTurnSound() => InPool("PuzzleTurnSound");
    public void PlaySilverExplosionSound() => InPool("SilverExplodeSound");
    public void PlayTimeBonusSound() => Once("TimeBonusSound");
    public void ButtonClickBuyItemAudio() => Once("buttonClickBuyItem");
    public void ButtonClickChooseItemAudio() => Once("ChooseItemSound");
    public void MenuOpenClickAudio() => Once("menuOpenClick");
    public void MenuCloseClickAudio() => Once("menuCloseClick");
    public void PingJiaClickAudio() => Once("PingJiaClick");
    public void CoinPayAudio() => Once("UI_CoinSpend");
    public void CoinAddAudio() => Once("UI_CoinAdd");
    public void PuzzleOneOkAudio() => Once("PuzzleOneOkSound");
    public void StartGameAudio() => Once("StartGameSound");
}
