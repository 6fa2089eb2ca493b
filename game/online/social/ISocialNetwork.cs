/// <summary>A social network as the game uses it. Every answer comes in a later step.</summary>
public interface ISocialNetwork
{
    /// <summary>Null while nobody is logged in.</summary>
    SocialLogin? Login { get; }

    void Start(Action ready);

    /// <summary>Tells the network that the game is being played.</summary>
    void ActivateApp();

    /// <summary>Lets the player log in, in a window of the network's own. Whether they did, <see cref="Login"/> tells.</summary>
    void AskForLogin(Action<SocialResult> answered);

    void LogOut();

    void Get(string path, Action<SocialResult> answered);

    void Post(string path, IReadOnlyDictionary<string, string> form, Action<SocialResult> answered);

    /// <summary>Lets the player invite friends.</summary>
    void AppRequest(string message, string title, string data, int mostRecipients);
}
