using System.Text;

/// <content>The text in which a server tells of friends, progress and the time.</content>
public sealed partial class SocialManager
{
    const int SecondsOfUnreadTime = 86400;

    /// <summary>A player who gains more levels than these by a restore waits for the wheel anew.</summary>
    const int LevelsThatResetWheel = 10;

    /// <summary>Entries are separated by "!", their fields by "-". One that has another form is skipped.</summary>
    /// <param name="salt">Signs "giftbox" entries, which give nothing and so are skipped too.</param>
    public void ParseUserData(string data, string salt)
    {
        foreach (var entry in data.Split('!'))
        {
            switch (entry.Split('-'))
            {
                case ["friendscore", var id, var level, var stars, var score, var achievements]:
                    SetScores(id, Number(level), Number(stars), Number(score), Number(achievements));
                    break;
                case ["progressdata", var coded] when Decode(coded) is { Length: > 0 } progress:
                    Restore(progress);
                    break;
                case ["time", var coded, var digest, ..] when Decode(coded) is { } time:
                    TakeTime(ZtUtil.StrToInteger(time, SecondsOfUnreadTime), digest);
                    break;
            }
        }

        static int Number(string field) => ZtUtil.StrToInteger(field, 0);
    }

    /// <summary>Null for what is no Base64.</summary>
    static string? Decode(string coded)
    {
        var bytes = new byte[coded.Length];
        return Convert.TryFromBase64String(coded, bytes, out var length) ? Encoding.UTF8.GetString(bytes, 0, length) : null;
    }

    static void Restore(string progress)
    {
        var scores = ScoreManager.instance;
        var before = scores.GetLastUnlockedLevel();
        scores.RestoreProgress(progress);
        if (scores.GetLastUnlockedLevel() - before > LevelsThatResetWheel)
            SessionManager.current.ResetSpinTimer();
    }

    /// <summary>A build without a salt trusts no time.</summary>
    static void TakeTime(int seconds, string digest)
    {
        if (BuildSettings.Instance.SocialSalt is { } salt && digest == ZtUtil.MD5($"{salt}{seconds}"))
            SessionManager.current.SetServerTime(seconds);
    }

    void SetScores(string id, int level, int stars, int score, int achievements)
    {
        for (var i = 0; i < friends.Count; i++)
            if (friends[i].userid == id)
                friends[i] = friends[i] with { level = level, stars = stars, score = score, achievements = achievements };
    }
}
