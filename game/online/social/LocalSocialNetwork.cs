/// <summary>Stands in for a social network: two accounts, three friends, and posts that go to the <see cref="ReportLog"/>.</summary>
public sealed class LocalSocialNetwork(World world) : ISocialNetwork
{
    const int TokenLength = 32;

    const string Profile = """
        {"friends":{"data":[
          {"id":"friend1","first_name":"Ines","installed":true},
          {"id":"friend2","first_name":"Kofi","installed":true},
          {"id":"friend3","first_name":"Yuna","installed":true}]}}
        """;

    static readonly SocialResult NotLoggedIn = new(Error: "Nobody is logged in.");

    public SocialLogin? Login { get; private set; }

    /// <summary>Null for any token but that of the login.</summary>
    public TestAccount? OwnerOf(string token) =>
        Login?.Token == token ? TestAccount.All.First(account => account.Id == Login.UserId) : null;

    public void Start(Action ready) => world.Threads.Post(ready);

    public void ActivateApp()
    {
    }

    public void AskForLogin(Action<SocialResult> answered) => AccountWindow.Ask(account =>
    {
        Login = account is null ? null : new SocialLogin(account.Id, ZtUtil.GenerateUniqueId(TokenLength), SocialLogin.MayPublish);
        Answer(answered, "");
    });

    public void LogOut() => Login = null;

    public void Get(string path, Action<SocialResult> answered) => Answer(answered, Profile);

    public void Post(string path, IReadOnlyDictionary<string, string> form, Action<SocialResult> answered)
    {
        var post = new OrderedDictionary<string, object> { ["post"] = path, ["form"] = form.ToDictionary() };
        if (Login is not null)
            ReportLog.Instance.Add(JsonText.Write(post));
        Answer(answered, "{}");
    }

    public void AppRequest(string message, string title, string data, int mostRecipients) =>
        Post("/me/apprequests", new Dictionary<string, string> { ["message"] = message, ["title"] = title }, static _ => { });

    void Answer(Action<SocialResult> answered, string text)
    {
        var result = Login is null ? NotLoggedIn : new SocialResult(text);
        world.Threads.Post(() => answered(result));
    }
}
