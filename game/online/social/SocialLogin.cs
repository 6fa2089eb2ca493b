/// <summary>Who is logged in to the social network, and what the game may do in their name.</summary>
public sealed class SocialLogin(string userId, string token, params string[] permissions)
{
    public const string MayPublish = "publish_actions";

    public string UserId => userId;

    /// <summary>Proves the login to others. It is neither stored nor logged.</summary>
    public string Token => token;

    public bool Permits(string permission) => permissions.Contains(permission);
}
