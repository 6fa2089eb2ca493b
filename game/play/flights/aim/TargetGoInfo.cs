namespace VoZurovaRevevo.Triple;

/// <summary>The candidates for one kind of target: only those of the highest priority that was offered.</summary>
sealed class TargetGoInfo
{
    public List<SceneObject> goList { get; } = [];

    public int priority { get; private set; }

    public void Add(int p, SceneObject go)
    {
        if (p < priority)
            return;
        if (p > priority)
            goList.Clear();
        priority = p;
        goList.Add(go);
    }
}
