/// <summary>Connects the game to a social network and to the cloud. Neither is there yet.</summary>
public sealed class SocialManager
{
    public static SocialManager current => World.Current.Get<SocialManager>();

    public void Init()
    {
    }

    public void StartCloudServices()
    {
    }
}
