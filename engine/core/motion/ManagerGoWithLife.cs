namespace VoZurovaRevevo.Triple;

/// <summary>Counts down every <see cref="GoLife"/>, ten times a second, and destroys the objects whose life is over.</summary>
public sealed class ManagerGoWithLife : Component
{
    const float processInterval = 0.1f;

    static readonly string[] _eventList = [EventNames.EVENT_ADD_GOLIFE, EventNames.EVENT_GOLIFE_ONDESTROY];

    readonly Dictionary<int, GoLife> _goDict = [];
    float curCd;

    public void EventProcess(string cmd, object? p)
    {
        switch (cmd)
        {
            case EventNames.EVENT_ADD_GOLIFE when p is GoLife life:
                Add(life);
                break;
            case EventNames.EVENT_GOLIFE_ONDESTROY when p is int id:
                _goDict.Remove(id);
                break;
            default:
                Payloads.Unread(cmd, p);
                break;
        }
    }

    /// <summary>Counts for one more object; one that had its id is destroyed.</summary>
    public void Add(GoLife go)
    {
        if (_goDict.TryGetValue(go.id, out var older))
            SceneObjectWrap.Destroy(older.Object);
        _goDict[go.id] = go;
    }

    protected override void OnWake() => EventSystem.Instance.RegisterEventHandle(_eventList, EventProcess);

    protected override void OnStep()
    {
        curCd -= Clock.Step;
        if (curCd >= 0)
            return;

        curCd = processInterval;
        foreach (var go in _goDict.Values)
        {
            if (go.IsDestroyed)
                continue;
            go.life -= processInterval;
            if (go.life < 0)
                SceneObjectWrap.Destroy(go.Object);
        }
    }

    protected override void OnDestroyed() => EventSystem.Instance.UnRegistEventHandle(_eventList, EventProcess);
}
