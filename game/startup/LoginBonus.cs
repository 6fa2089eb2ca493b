/// <summary>The coins for an account's first login. A sign-in that finds no copy in the cloud earns them, and the map pays.</summary>
static class LoginBonus
{
    /// <summary>Names the accounts that have earned them. One that signs out before playing leaves no copy, and looks new again.</summary>
    public const string AccountsKey = "login_bonus_accounts";

    const int Due = 1, Paid = 2;

    public static bool IsDue => PrefsWrap.GetInt(Configure.fb_first_loading) == Due;

    public static void Earn(string account)
    {
        var accounts = PrefsWrap.GetString(AccountsKey).Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (accounts.Contains(account))
            return;
        PrefsWrap.SetString(AccountsKey, string.Join(' ', accounts.Append(account)));
        PrefsWrap.SetInt(Configure.fb_first_loading, Due);
    }

    public static void Pay() => Rewards.Grant(
        [new GameItemConf((int)propsType.gold, TripleEngineData.instance.FbFirstLoadingGetGold, 0)], OutputType.fbLogin,
        mark: static () => PrefsWrap.SetInt(Configure.fb_first_loading, Paid),
        onlyIf: static () => IsDue);
}
