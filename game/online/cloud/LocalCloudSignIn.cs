/// <summary>Stands in for the cloud's sign-in. It takes the token of the <see cref="LocalSocialNetwork"/>'s login, and no other.</summary>
public sealed class LocalCloudSignIn(World world, LocalSocialNetwork network, bool alwaysFails) : ICloudSignIn
{
    public void SignIn(string accessToken, Action<User> done, Action cancelled, Action failed) =>
        world.Threads.Post(!alwaysFails && network.OwnerOf(accessToken) is { } owner ? () => done(new User(owner.Id, owner.Name)) : failed);

    /// <summary>It keeps no session.</summary>
    public void SignOut()
    {
    }
}
