/// <content>What the game tells the social network of the player's progress.</content>
public sealed partial class SocialManager
{
    const string LevelPages = "https://zintaro.example/zintaro/opengraph/levels.php";
    const string CompleteStory = "complete-story";
    const float SecondsBetweenStories = 600;

    /// <summary>When a finished level was last told of, on the game's clock; 0 for never.</summary>
    public float LastStoryPublishTime { get; private set; }

    /// <summary>Tells of the level that was opened last. <paramref name="levelNumber"/> only chooses the linked page.</summary>
    public void PublishLevelCompleteAction(int levelNumber, int stars, int score)
    {
        if (CurrentLogin is { } login)
        {
            var level = LevelFactory.UnlockELevelffect;
            if (level > 1)
                PostStories(login, level, levelNumber);
            Post("/me/scores", new() { ["score"] = $"{level}" });
        }

        LogEvent(AppEventName.AchievedLevel, 0, "");
    }

    /// <summary>Sends nothing; answers the parameters that the event would have.</summary>
    public Dictionary<string, object> LogEvent(AppEventName kind, float value, string name)
    {
        var parameters = new Dictionary<string, object> { ["Level"] = QvGameData.CurrentLevel, ["Version"] = LevelFactory.version };
        if (IsFacebookInit && kind is AppEventName.CoinSpend or AppEventName.Purchase)
            parameters[kind == AppEventName.CoinSpend ? "booster" : "item"] = name;
        return parameters;
    }

    /// <summary>Saves nothing.</summary>
    public void SaveLevelProgress(int levelNumber, int stars, int score) => StartRoutine(OneFrame());

    /// <summary>Fills a form with a picture of the screen. The form is not sent.</summary>
    public IEnumerator<Wait> TakeScreenshot(int levelNumber)
    {
        var form = new Dictionary<string, object> { ["message"] = "Look how far I have come in Zintaro!" };
        World.Drawing.TakeSnapshot(frame => form["image"] = frame.ToPng());
        yield return Wait.EndOfFrame;
        yield return Wait.Frame;
    }

    /// <summary>A story for each friend who was caught up with; without one, a story of the level, but not too often.</summary>
    void PostStories(SocialLogin login, int level, int page)
    {
        var beaten = login.Permits(SocialLogin.MayPublish) ? friends.FindAll(friend => friend.level == level) : [];
        foreach (var friend in beaten)
            Post("/me/zintaro:beat", new() { ["profile"] = friend.userid, ["ref"] = "levelbeat-story" });
        if (beaten.Count > 0 || LastStoryPublishTime != 0 && Clock.Now - LastStoryPublishTime <= SecondsBetweenStories)
            return;
        LastStoryPublishTime = (float)Clock.Now;
        Post("/me/zintaro:complete", new() { ["level"] = $"{LevelPages}?level={page}&ref={CompleteStory}", ["ref"] = CompleteStory });
    }

    void Post(string path, Dictionary<string, string> form) => Network!.Post(path, form, result =>
    {
        if (result.Error is { Length: > 0 } error)
            LogError($"{path}: {error}");
    });
}
