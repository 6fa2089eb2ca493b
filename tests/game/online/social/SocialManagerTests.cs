using System.Text;

namespace Zintaro.Tests;

public class SocialManagerTests
{
    static SocialManager Social => SocialManager.current;

    static string Posts => string.Join(' ', Reports.Lines.Select(line => (string?)Reports.Parse(line)["post"]).OfType<string>());

    [Fact]
    public void A_level_is_told_of_as_a_race_with_friends_or_else_at_most_every_ten_minutes()
    {
        using var game = SignInTests.AtMenu(12);
        LevelFactory.UnlockELevelffect = 12;
        Social.PublishLevelCompleteAction(12, 3, 100);
        Assert.Equal("", Posts);

        SignInTests.SignIn(game, "Mira");
        Social.Invite();
        Social.PublishLevelCompleteAction(12, 3, 100);
        Social.PublishLevelCompleteAction(12, 3, 100);
        Social.ParseUserData("friendscore-friend2-12-0-0-0", "");
        Social.PublishLevelCompleteAction(12, 3, 100);
        Assert.Equal("/me/zintaro:complete /me/scores /me/scores /me/zintaro:beat /me/scores", Posts);
        Assert.Contains("""{"post":"/me/zintaro:beat","form":{"profile":"friend2","ref":"levelbeat-story"}}""", Reports.Lines);
    }

    [Fact]
    public void Entries_of_another_form_are_skipped_and_the_rest_is_read()
    {
        using var game = SignInTests.AtMenu(12);
        SignInTests.SignIn(game, "Mira");
        var time = Convert.ToBase64String(Encoding.UTF8.GetBytes("1800000000"));
        Social.ParseUserData(
            "time-!time-%-x!giftbox-!progressdata-%!!friendscore-friend1-1-2-3!friendscore-friend2-1-2-3-4-5!friendscore-friend3-9-x-70-2"
            + $"!time-{time}-{ZtUtil.MD5("1800000000")}", "");

        Assert.Equal([new("friend1", "Ines"), new("friend2", "Kofi"), new("friend3", "Yuna", 9, 70, 0, 2)], Social.friends);
        Assert.NotEqual(1800000000, SessionManager.current.ServerTime);
    }

    [Theory]
    [InlineData("pepper", 1800000000)]
    [InlineData("other", 0)]
    public void A_time_counts_when_it_is_signed_with_the_salt_of_the_build(string signedWith, int serverTime)
    {
        using var game = new Launch(12);
        game.Arrive();
        game.World.Files.ReplaceContent(BuildSettings.FileName, "socialSalt=pepper"u8.ToArray());
        game.World.Set(new BuildSettings());

        Social.ParseUserData($"time-{Convert.ToBase64String("1800000000"u8)}-{ZtUtil.MD5($"{signedWith}1800000000")}", "");
        Assert.Equal(serverTime, SessionManager.current.ServerTime);
    }

    [Theory]
    [InlineData("", "")]
    [InlineData("null", "")]
    [InlineData("""{"friends":[1]}""", "")]
    [InlineData("""{"friends":{"data":[null]}}""", "")]
    [InlineData("""{"friends":{"data":[{"id":"a"},{"id":7,"first_name":"B"},{"id":{},"first_name":"C"}]}}""", "7")]
    public void A_list_of_friends_in_another_form_is_skipped(string answer, string friends)
    {
        using var game = new Launch(12);
        game.World.Set<ISocialNetwork>(new Answering(answer));
        Social.OnLoggedIn();
        Assert.Equal(friends, string.Join(' ', Social.friends.Select(friend => friend.userid)));
    }

    sealed class Answering(string answer) : ISocialNetwork
    {
        public SocialLogin? Login => null;

        public void Get(string path, Action<SocialResult> answered) => answered(new SocialResult(answer));

        public void Start(Action ready) => throw new NotSupportedException();

        public void ActivateApp() => throw new NotSupportedException();

        public void AskForLogin(Action<SocialResult> answered) => throw new NotSupportedException();

        public void LogOut() => throw new NotSupportedException();

        public void Post(string path, IReadOnlyDictionary<string, string> form, Action<SocialResult> answered) =>
            throw new NotSupportedException();

        public void AppRequest(string message, string title, string data, int mostRecipients) => throw new NotSupportedException();
    }
}
