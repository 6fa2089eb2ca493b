namespace VoZurovaRevevo.Triple;

/// <summary>Knows the tortoises of each colour.</summary>
public sealed class TortoiseHandle : Singleton<TortoiseHandle>
{
    public Dictionary<int, List<EleTortoise>> tortoiseDict { get; } = [];

    public void AddTortise(Block block)
    {
    }

    public void CollectTortise(int id)
    {
    }
}
