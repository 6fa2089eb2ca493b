/// <summary>Hears what the services outside the game report. None is connected yet.</summary>
public sealed class PluginEventProcess : MonoSingleton<PluginEventProcess>
{
    public void Create()
    {
    }
}
