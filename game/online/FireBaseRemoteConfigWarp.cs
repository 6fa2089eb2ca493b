/// <summary>The values that a server may set for the game. There is none yet.</summary>
public static class FireBaseRemoteConfigWarp
{
    /// <summary>Forgets the values and asks for them again.</summary>
    public static void ReSet()
    {
    }
}
