using System.Numerics;
using static VoZurovaRevevo.GameEnum;

/// <summary>A chest that the player opens with one click and empties with another. Open it with <see cref="Rewards.Show"/>.</summary>
public sealed partial class AwardChestControl : Component, IHearClips
{
    public enum showStateType { openWin = 0, waitOpenChest = 1, openChest = 2, waitGetAward = 3, getAward = 4, closeWin = 5 }

    public enum AwardType { normal = 0, star = 1 }

    public enum backgroudnMode { black = 0, blue = 1 }

    public enum ChestIconMode { normal = 0, purple = 1 }

    /// <summary>The keys under which features open it. All three are the same chest.</summary>
    public const string MapChest = "chestAwardDlg", ItemChest = "awardItemChest", RaceChest = "awardItemChest2";

    /// <summary>How far an award swings out before it flies to the package.</summary>
    public const float FIRST_MOVE_D = 0.5f;

    const float CloseWithoutFlights = 0.5f, BendShare = 0.6f, ExtraSlowness = 0.3f;

    int _flyToPackageCount;
    float _closeTime = CloseWithoutFlights;
    Action? _closed;

    public static bool isOpen => World.Current.Get<OpenChests>().Count > 0;

    public ChestAwards Awards { get; private set; } = new([]);

    public showStateType showState { get; private set; }

    public bool IsFlying { get; private set; }

    public float flyToPackageTime { get; set; } = 0.5f;

    /// <summary>The higher, the slower the awards fly.</summary>
    public float itemMoveSpeed { get; set; } = 1.8f;

    /// <summary>The map's package, which takes the place of the chest's own. Set it before <see cref="SetCommonInfo"/>.</summary>
    public SceneObject? existPackageObj { get; set; }

    public AwardType awardType
    {
        get;
        set => starSlider.Active = (field = value) == AwardType.star;
    }

    PackageFlight Flight => new(
        flyToPackageTime, itemMoveSpeed + ExtraSlowness, static start => GetFirstPos(start.X, start.Y),
        BendAt: BendShare * flyToPackageTime, ShrinksAfter: BendShare * flyToPackageTime, Pause: flyToPackageTime);

    /// <summary>The point moved a little further from the world's origin; the origin itself stays.</summary>
    public static Vector2 GetFirstPos(float x, float y)
    {
        var start = new Vector2(x, y);
        return start == Vector2.Zero ? start : start + Vector2.Normalize(start) * FIRST_MOVE_D;
    }

    /// <summary>Puts the awards into the chest, and grants them unless they are only shown.</summary>
    public void SetCommonInfo(ChestAwards awards)
    {
        _closed = awards.Closed;
        Awards = awards.JustShow ? awards
            : awards with { Items = Rewards.Grant(awards.Items, awards.Source, counters: CounterUpdate.AfterShow with { Wait = awards.GoldAddWait }) };
        if (awards.HideBanner)
            MyAdRotator.current?.HideBanner("admob");
        PackageObj.Active = existPackageObj is null && Awards.Items.Exists(static award =>
            !CounterFlights.HasCounter(award) && (propsType)award.id is not (propsType.allLife or propsType.pointGoldLife or propsType.allGoldLife));
    }

    /// <summary>Only a chest of stars shows the text. The progress has no effect.</summary>
    public void SetStarSlider(float progress, string text)
    {
        if (awardType == AwardType.star)
            starSliderText.Text = text;
    }

    public void SetBackgroundMode(backgroudnMode mode)
    {
        if (Enum.IsDefined(mode))
            (blueBG.Active, blackBG.Active) = (mode == backgroudnMode.blue, mode == backgroudnMode.black);
    }

    public void SetChestIconMode(ChestIconMode mode)
    {
        if (mode != ChestIconMode.purple)
            return;
        foreach (var (part, picture) in ChestSprites.Zip(purplechestSprites))
            part.Sprite = PictureNames.Find(picture) ?? part.Sprite;
    }

    /// <summary>A click anywhere opens the chest, or collects what has left it.</summary>
    public void BackgroundOnClick()
    {
        OpenChest();
        GetAward();
    }

    public void OpenChest()
    {
        if (showState != showStateType.waitOpenChest)
            return;
        Enter(showStateType.openChest);
        ani.SetBool("open", true);
        RewardScreen.PlaySound("openGift");
        itemsAni.Fill(Awards.Items);
        itemsAni.Spread();
        if (existPackageObj is null && itemsAni.Awards.Any(static award => !CounterFlights.HasCounter(award.conf)))
            RewardScreen.Reveal(PackageObj);
        Awards.Opened?.Invoke();
    }

    public void GetAward()
    {
        if (showState != showStateType.waitGetAward)
            return;
        Enter(showStateType.getAward);
        ani.SetBool("get", true);
        RewardScreen.PlaySound("buttonClick");
        ShopWinControl.Current?.updateCoin2();

        IsFlying = true;
        foreach (var award in itemsAni.Awards)
            if (!CounterFlights.Start(award))
                SendToPackage(award.iconCtrl);
        clickBG.Active = blackBG.Active = false;
        if (_flyToPackageCount > 0)
            _closeTime = 0;
        Awards.Got?.Invoke();
    }

    public IEnumerator<Wait> ShowGoToPackage(ItemIconControl itemIconCtrl, SceneObject target)
    {
        yield return Wait.Run(Flight.Fly(itemIconCtrl.Object, target, () => IsFlying = false));
        _flyToPackageCount--;
    }

    public void PlayAni(string state) => ani.Play(state);

    public void PlayIdleSound() => RewardScreen.PlaySound("chestJump");

    void IHearClips.OnClipCall(string name, string argument)
    {
        if (name == nameof(PlayIdleSound))
            PlayIdleSound();
    }

    protected override void OnEnabled() => World.Get<OpenChests>().Count++;

    protected override void OnStart()
    {
        TripleEngineData.instance.GoldAddWait = false;
        RewardScreen.PlaySound("chestAppear");
    }

    protected override void OnFixedStep()
    {
        switch (showState)
        {
            case showStateType.openWin when ani.State == IdleState:
                Enter(showStateType.waitOpenChest);
                break;
            case showStateType.openChest when ani is { State: OpenState, Progress: >= 1 }:
                Enter(showStateType.waitGetAward);
                break;
            case showStateType.getAward when _flyToPackageCount == 0:
                Enter(showStateType.closeWin);
                break;
            case showStateType.closeWin when (_closeTime -= Clock.Step) <= 0:
                _popup.Close();
                break;
        }
    }

    protected override void OnDisabled()
    {
        World.Get<OpenChests>().Count--;
        if (Awards.HideBanner)
            EventSystem.Instance.PushEvent(EventNames.EVENT_SHOW_BANNER);
        var closed = _closed;
        _closed = null;
        Rewards.EndShow(closed);
    }

    void Enter(showStateType state)
    {
        showState = state;
        (_openHint.Active, _collectHint.Active) = (state == showStateType.waitOpenChest, state == showStateType.waitGetAward);
    }

    void SendToPackage(ItemIconControl icon)
    {
        if (existPackageObj is null)
            RewardScreen.Reveal(PackageObj);
        else
            EventSystem.Instance.PushEvent(EventNames.EVENT_HIGHTLIGHT_MAPSCENE_PACKAGEBTN);
        _flyToPackageCount++;
        StartRoutine(ShowGoToPackage(icon, existPackageObj ?? PackageObj));
    }

    sealed class OpenChests
    {
        public int Count { get; set; }
    }
}
