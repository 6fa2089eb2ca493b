/// <summary>Speaks to the game's server. Nothing makes one yet.</summary>
public class Qv_Client
{
    /// <summary>The one of this world, if there is a server.</summary>
    public static Qv_Client? instance => World.Current.Find<Qv_Client>();

    public virtual void LoginServer()
    {
    }
}
