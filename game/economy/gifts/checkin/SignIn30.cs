/// <summary>Counts the check-ins up to thirty. Four of them bring a larger gift.</summary>
public sealed class SignIn30 : Singleton<SignIn30>
{
    public const int Days = 30;

    public SignIn30() => InitSignIn30GiftState();

    public static ReadOnlySpan<int> giftDay => DailyCheckInConfMan.GreatDays;

    public int SignIn30CurDay { get; private set; }

    /// <summary>Bit i is set when the gift of <see cref="giftDay"/>[i] was granted.</summary>
    public int SignIn30GiftState { get; private set; }

    /// <summary>Reads the count and the gifts from the store.</summary>
    public void InitSignIn30GiftState()
    {
        SignIn30CurDay = Math.Clamp(PrefsWrap.GetInt(Configure.string_sign30_cur_day), 0, Days);
        SignIn30GiftState = PrefsWrap.GetInt(Configure.string_sign30_gift_get_state) & ((1 << giftDay.Length) - 1);
    }

    public void SignIn30Add() => StoreDay(Math.Min(SignIn30CurDay + 1, Days));

    /// <summary>The count if it is a day with a gift, else -1.</summary>
    public int CheckGiftDay() => giftDay.Contains(SignIn30CurDay) ? SignIn30CurDay : -1;

    public DailyAwardInfo? GetDailyAwardInfo(int day) => day is >= 1 and <= Days ? ConfigManager.Instance.dailyCheckInConfMan.GetInfo(day) : null;

    public bool IsSignIn30GiftGot(int day) => (SignIn30GiftState & Bit(day)) != 0;

    /// <summary>Marks a gift as granted. After the last one the count begins anew.</summary>
    public void SignIn30GetGift(int day)
    {
        StoreGranted(SignIn30GiftState | Bit(day));
        if (SignIn30CurDay >= Days && !SignIn30HaveGiftNotGot())
            SignIn30Reset();
    }

    public bool SignIn30HaveGiftNotGot()
    {
        foreach (var day in giftDay)
            if (day <= SignIn30CurDay && !IsSignIn30GiftGot(day))
                return true;
        return false;
    }

    public void SignIn30Reset()
    {
        StoreDay(0);
        StoreGranted(0);
    }

    static int Bit(int day) => giftDay.IndexOf(day) is >= 0 and var index ? 1 << index : 0;

    void StoreDay(int day) => PrefsWrap.SetInt(Configure.string_sign30_cur_day, SignIn30CurDay = day);

    void StoreGranted(int bits) => PrefsWrap.SetInt(Configure.string_sign30_gift_get_state, SignIn30GiftState = bits);
}
