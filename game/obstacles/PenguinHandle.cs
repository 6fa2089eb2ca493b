namespace VoZurovaRevevo.Triple;

/// <summary>Knows where penguins are frozen.</summary>
public sealed class PenguinHandle : Singleton<PenguinHandle>
{
    public void AddPenguin(SceneObject go, int col, int row, N_ItemConfig itemConfig)
    {
    }
}
