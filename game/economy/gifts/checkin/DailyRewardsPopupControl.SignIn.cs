/// <content>The strip of thirty days with its four milestones.</content>
public sealed partial class DailyRewardsPopupControl
{
    /// <summary>The strip is 42 units long: one for each day, and three more for each box.</summary>
    const float StripUnits = 42, BoxUnits = 3;

    /// <summary>The milestone that has been granted and not yet shown.</summary>
    public DailyAwardInfo? awardInfo { get; private set; }

    static SignIn30 SignIn => SignIn30.Instance;

    /// <summary>How full the strip is. On the day of one of the first three boxes it ends in the middle of that box.</summary>
    public static float GetSignIn30Progress(int day) => day switch
    {
        < 8 => day,
        8 => 9.5f,
        < 15 => day + BoxUnits,
        15 => 19.5f,
        < 22 => day + 2 * BoxUnits,
        22 => 29.5f,
        _ => day + 3 * BoxUnits,
    } / StripUnits;

    /// <summary>Counts a check-in, and grants the milestone that it reaches.</summary>
    public void SignIn30Add()
    {
        using (World.Preferences.HoldSaves())
        {
            SignIn.SignIn30Add();
            if (SignIn.CheckGiftDay() is > 0 and var day && GetSignIn30GiftItems(day) is { } milestone)
            {
                var given = Rewards.Grant(milestone.awardItemList, GameEnum.OutputType.dailySign, counters: CounterUpdate.AfterShow);
                awardInfo = new DailyAwardInfo { day = day, awardItemList = given };
            }
        }

        UpdateSignIn30UI();
    }

    /// <summary>Marks a milestone and answers its awards, unless it is not reached or was granted before.</summary>
    public DailyAwardInfo? GetSignIn30GiftItems(int day)
    {
        if (SignIn.SignIn30CurDay < day || SignIn.IsSignIn30GiftGot(day))
            return null;
        SignIn.SignIn30GetGift(day);
        return SignIn.GetDailyAwardInfo(day);
    }

    /// <summary>Shows the milestone, once, after whatever is being shown.</summary>
    public void ShowGift()
    {
        if (awardInfo is not { } milestone)
            return;
        awardInfo = null;
        Rewards.Show(milestone.awardItemList);
    }

    public void UpdateSignIn30UI()
    {
        signIn30Progress.Value = GetSignIn30Progress(SignIn.SignIn30CurDay);
        _signedDays.Text = $"{SignIn.SignIn30CurDay}/{SignIn30.Days}";
        CloseAllSignIn30GiftItems();
        foreach (var box in GiftItemsCtrl)
            box.ShowGranted(SignIn.IsSignIn30GiftGot(box.day));
    }

    public void GetSignIn30Gift8() => ShowSignIn30GiftBtnOnClick(8);

    public void GetSignIn30Gift15() => ShowSignIn30GiftBtnOnClick(15);

    public void GetSignIn30Gift22() => ShowSignIn30GiftBtnOnClick(22);

    public void GetSignIn30Gift30() => ShowSignIn30GiftBtnOnClick(30);

    public void ShowSignIn30GiftBtnOnClick(int day)
    {
        if (SignIn.SignIn30CurDay < day && !SignIn.IsSignIn30GiftGot(day))
            ShowSignIn30GiftItems(day);
    }

    /// <summary>Opens or closes the preview of one box, and closes the others.</summary>
    public void ShowSignIn30GiftItems(int day)
    {
        foreach (var box in GiftItemsCtrl)
            if (box.day == day)
                box.ShowGiftItems();
            else
                box.CloseGiftItems();
    }

    public void CloseAllSignIn30GiftItems() => GiftItemsCtrl.ForEach(box => box.CloseGiftItems());
}
