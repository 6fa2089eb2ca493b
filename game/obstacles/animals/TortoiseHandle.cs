namespace VoZurovaRevevo.Triple;

/// <summary>Knows the tortoises of each colour, which leave together when the last of them is on its feet.</summary>
public sealed class TortoiseHandle : Singleton<TortoiseHandle>
{
    /// <summary>By catalogue id, in the order of their creation. Those that have left stay in it.</summary>
    public Dictionary<int, List<EleTortoise>> tortoiseDict { get; } = [];

    public static bool CheckTortiseCollect(List<EleTortoise> l) => l.TrueForAll(static tortoise => tortoise.isFront);

    public void AddTortise(Block block)
    {
        if (block is not EleTortoise { itemConfig.id: var id } tortoise)
            return;
        if (GetTortoise(id) is { } group)
            group.Add(tortoise);
        else
            tortoiseDict[id] = [tortoise];
    }

    public List<EleTortoise>? GetTortoise(int id) => tortoiseDict.GetValueOrDefault(id);

    /// <summary>Collects a group, if all of it is on its feet.</summary>
    public void CollectTortise(int id)
    {
        if (GetTortoise(id) is not { } group || !CheckTortiseCollect(group))
            return;
        foreach (var tortoise in group)
            tortoise.Collect();
        EventSystem.Instance.PushEvent(EventNames.PROCESS_MATCH);
    }
}
