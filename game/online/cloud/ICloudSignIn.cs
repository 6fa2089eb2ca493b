/// <summary>The service that tells the cloud who plays.</summary>
public interface ICloudSignIn
{
    /// <summary>Signs in with the token of a social login. One of the three is called, in a later step.</summary>
    void SignIn(string accessToken, Action<User> done, Action cancelled, Action failed);

    void SignOut();
}
