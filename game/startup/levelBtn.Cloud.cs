/// <content>After a sign-in: which account the stored game belongs to, and what the cloud has of that account.</content>
public partial class levelBtn
{
    static string ValuesPath => $"messages/{Player.UserId}";

    static string UserPath => $"users/{Player.UserId}";

    ICloudDatabase? Cloud => World.Find<ICloudDatabase>();

    /// <summary>Reads the account's copy, settles it with the stored game, and tells the player how the sign-in has ended.</summary>
    public void SetUsersInfo()
    {
        var level = Player.openedLevel;
        Cloud?.GetTree(ValuesPath, WhileHere<string?>(Settle), WhileHere(Fail));

        void Settle(string? copy)
        {
            if (copy is null or "" or " ")
                BeginAccount(level);
            else
                TakeUpAccount(level, copy);
            FbLoginWinOpen();
            EndWait();
        }

        void Fail()
        {
            FbLoginFailWinOpen();
            EndWait();
        }
    }

    public void SetUsersNameInfo() => Cloud?.SetTree(UserPath, new User(Player.UserId ?? "", Player.UserName ?? "").ToJson());

    /// <summary>Only a failure has an effect.</summary>
    public void GetUsersNameInfo() =>
        Cloud?.GetTree(UserPath, static _ => { }, WhileHere(() => CloseLoadingBg("Error.", ReadingTime, true)));

    /// <summary>What is read is not used.</summary>
    public void GetUsersInfo() => Cloud?.GetTree(ValuesPath, static _ => { }, static () => { });

    /// <inheritdoc cref="GetUsersInfo"/>
    public void FireBaseContentUser() => GetUsersInfo();

    public void SaveDataToFirebaseInit() => NewGame.Begin();

    /// <summary>Values go to the cloud one by one, as they change.</summary>
    public void SaveDataToFirebase()
    {
    }

    /// <summary>Hands the copy to the player's data, which takes none of its values.</summary>
    public void SaveFirebaseToLocal(string json)
    {
        StartRoutine(Restore());

        IEnumerator<Wait> Restore()
        {
            yield return Wait.Frame;
            LanguageText?.Text += $"SaveFirebaseToLocal  UserId : {Player.UserId}\n";
            Player.SaveGameData(json, true);
            yield return Wait.Seconds(0.5);
            CloseLoadingBg("Loading...", 2, true);
            yield return Wait.Frame;
        }
    }

    static void StoreAccount()
    {
        PrefsWrap.SetString(Configure.user_id, Player.UserId ?? "");
        PrefsWrap.SetString(Configure.user_name, Player.UserName ?? "");
        PrefsWrap.Save();
    }

    /// <summary>1 for a copy that names no level; null for one that can't be read.</summary>
    static long? LevelOf(string copy) => ServerJson.ReadObject(copy)?.GetValueOrDefault(Configure.opened_level, 1L) switch
    {
        long level => level,
        string text when long.TryParse(text, out var level) => level,
        _ => null,
    };

    /// <summary>The account has no copy. It gets the stored game, unless that is another account's and has begun.</summary>
    void BeginAccount(int level)
    {
        using var together = World.Preferences.HoldSaves();
        var (stored, isNewPlayer) = (PrefsWrap.GetString(Configure.user_id), level <= 1);
        if (!isNewPlayer && stored.Length > 0 && stored != Player.UserId)
            SaveDataToFirebaseInit();
        if (isNewPlayer || stored != Player.UserId)
            StoreAccount();
        LoginBonus.Earn(Player.UserId ?? "");
    }

    /// <summary>The account has a copy. It is restored unless the stored game is ahead of it and no other account's.</summary>
    void TakeUpAccount(int level, string copy)
    {
        var (stored, isNewPlayer) = (PrefsWrap.GetString(Configure.user_id), level <= 1);
        if ((isNewPlayer ? level : LevelOf(copy)) is not { } cloudLevel)
            return;
        var isSame = stored == Player.UserId;
        if (isNewPlayer || (isSame ? cloudLevel >= level : stored.Length > 0 || cloudLevel > level))
            SaveFirebaseToLocal(copy);
        if (isNewPlayer || !isSame)
            StoreAccount();
    }
}
