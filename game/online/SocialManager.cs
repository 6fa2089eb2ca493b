/// <summary>Connects the game to the cloud services, and to a social network, which is not there yet. It outlives every scene.</summary>
public sealed partial class SocialManager : Component
{
    public static SocialManager current => World.Current.Find<SocialManager>() ?? Create();

    public void Init()
    {
    }

    [Template(Configure.LoadSocialManager)]
    static void Furnish(SceneObject made) => made.Add<SocialManager>();

    static SocialManager Create()
    {
        var made = SceneObjectWrap.Instantiate(World.Current.Templates.Find(Configure.LoadSocialManager))!;
        made.Survives = true;
        World.Current.Set(made.Get<SocialManager>());
        return current;
    }
}
