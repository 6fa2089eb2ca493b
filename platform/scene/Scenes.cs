namespace Zintaro.Platform;

/// <summary>Everything that exists in a world, and the calls that it gets in each step.</summary>
public sealed class Scenes
{
    readonly World _world;
    readonly Dictionary<string, List<SceneObject>> _byName = [];

    /// <summary>Lists of names that nobody bears now, kept so that waking an effect allocates nothing.</summary>
    readonly Stack<List<SceneObject>> _emptied = [];

    readonly Dictionary<string, Action> _scenes = [];
    readonly CallList _steps = new(Operations.Step);
    readonly CallList _fixedSteps = new(Operations.FixedStep);
    readonly CallList _lateSteps = new(Operations.LateStep);
    readonly CallList _sceneLoads = new(Operations.SceneLoaded);
    readonly CallList _pauses = new(Operations.Paused);
    readonly CallList _quits = new(Operations.Quit);
    readonly CallList _guis = new(Operations.Gui);
    readonly List<Component> _toStart = [];
    readonly List<SceneObject> _endedObjects = [];
    readonly List<Component> _endedComponents = [];
    string? _next;
    bool _opening;
    int _lastId;

    internal Scenes(World world) => _world = world;

    /// <summary>All components have heard that the game ends; what is saved now includes what they did.</summary>
    public event Action? AfterQuit;

    /// <summary>The name of the open scene.</summary>
    public string Current { get; private set; } = "";

    /// <summary>How many objects there are, sleeping ones too, for whoever looks for leaks.</summary>
    public int ObjectCount => Roots.Sum(CountFrom);

    internal List<SceneObject> Roots { get; } = [];

    /// <summary>Names what <see cref="Open"/> builds for a scene.</summary>
    public void Define(string name, Action build) => _scenes[name] = build;

    public bool IsDefined(string name) => _scenes.ContainsKey(name);

    /// <summary>Ends the objects of the open scene, but for those that survive, and builds the next.</summary>
    /// <remarks>Within a step this happens at its end, so that no object is destroyed in the middle of its own call.</remarks>
    public void Open(string name)
    {
        if (!_scenes.ContainsKey(name))
        {
            _world.Log.Error($"There is no scene \"{name}\".");
            return;
        }

        _next = name;
        if (!_world.IsStepping)
            OpenNext();
    }

    /// <summary>The oldest active object of that name; a path such as "Canvas/panel" leads on from it.</summary>
    public SceneObject? Find(string path)
    {
        var slash = path.IndexOf('/');
        var name = slash < 0 ? path : path[..slash];
        if (!_byName.TryGetValue(name, out var named))
            return null;
        if (slash < 0)
            return named[0];
        foreach (var start in named)
            if (start.Child(path[(slash + 1)..]) is { IsActive: true } found)
                return found;
        return null;
    }

    /// <summary>The first active component of that type anywhere.</summary>
    public T? FindAny<T>() where T : class
    {
        foreach (var root in Roots)
            if (root.GetBelow<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>All active components of that type.</summary>
    public List<T> FindAll<T>(bool alsoSleeping = false) where T : class
    {
        var found = new List<T>();
        foreach (var root in Roots)
            found.AddRange(root.GetAllBelow<T>(alsoSleeping));
        return found;
    }

    public void Pause(bool paused) => _pauses.Tell(c => c.OnPaused(paused));

    public void Quit()
    {
        _quits.Tell(static c => c.OnQuit());
        _world.Guarded(AfterQuit);
    }

    /// <summary>Whether any component has controls for tools, so that a window can do without them.</summary>
    public bool HaveGui => _guis.Count > 0;

    public void Show(IDebugGui gui) => _guis.Tell(c => c.OnGui(gui));

    /// <summary>Opens the scene that was asked for last, and the one that its objects may ask for as they wake.</summary>
    internal void OpenNext()
    {
        if (_opening || _next is null)
            return;
        _opening = true;
        while (_next is { } name)
        {
            _next = null;
            EndScene();
            // Once more, for what the old objects made as they ended.
            EndScene();
            BeginScene(name);
        }

        _opening = false;
    }

    static int CountFrom(SceneObject top)
    {
        var count = 1;
        foreach (var child in top.Children)
            count += CountFrom(child);
        return count;
    }

    void BeginScene(string name)
    {
        Current = name;
        if (_world.Drawing.HasWindow)
            _world.Get<LetterPages>().MakeRoom();
        _world.Guarded(_scenes[name], name);
        _sceneLoads.Tell(c => c.OnSceneLoaded(name));
    }

    void EndScene()
    {
        foreach (var root in Roots.ToArray())
            if (!root.Survives)
                root.Destroy();
        Sweep();
    }

    internal int NextId() => ++_lastId;

    internal void AddRoot(SceneObject root) => Roots.Add(root);

    internal void RemoveRoot(SceneObject root) => Roots.Remove(root);

    internal void Index(SceneObject named)
    {
        if (!_byName.TryGetValue(named.Name, out var list))
            _byName[named.Name] = list = _emptied.TryPop(out var spare) ? spare : new List<SceneObject>(1);
        list.Add(named);
    }

    internal void Forget(SceneObject named)
    {
        if (!_byName.TryGetValue(named.Name, out var list) || !list.Remove(named) || list.Count > 0)
            return;
        _byName.Remove(named.Name);
        _emptied.Push(list);
    }

    internal void Register(Component component)
    {
        _steps.Add(component);
        _fixedSteps.Add(component);
        _lateSteps.Add(component);
        _sceneLoads.Add(component);
        _pauses.Add(component);
        _quits.Add(component);
        _guis.Add(component);
    }

    internal void Ended(Component component)
    {
        _steps.Ended(component);
        _fixedSteps.Ended(component);
        _lateSteps.Ended(component);
        _sceneLoads.Ended(component);
        _pauses.Ended(component);
        _quits.Ended(component);
        _guis.Ended(component);
    }

    internal void StartLater(Component component) => _toStart.Add(component);

    internal void SweepLater(SceneObject ended) => _endedObjects.Add(ended);

    internal void SweepLater(Component ended) => _endedComponents.Add(ended);

    internal void Start()
    {
        for (var i = 0; i < _toStart.Count; i++)
        {
            var component = _toStart[i];
            if (component.Started || !component.IsRunning)
                continue;
            component.Started = true;
            component.Call(static c => c.OnStart());
        }

        _toStart.Clear();
    }

    internal void FixedStep() => _fixedSteps.Call(static c => c.OnFixedStep());

    internal void Update() => _steps.Call(static c => c.OnStep());

    internal void LateStep() => _lateSteps.Call(static c => c.OnLateStep());

    /// <summary>Ends what was destroyed in this step, and what that destroys in turn.</summary>
    internal void Sweep()
    {
        if (_endedComponents.Count == 0 && _endedObjects.Count == 0)
            return;

        for (int component = 0, thing = 0; component < _endedComponents.Count || thing < _endedObjects.Count;)
        {
            if (component < _endedComponents.Count)
            {
                var ended = _endedComponents[component++];
                ended.End();
                ended.Object.Remove(ended);
            }
            else
            {
                var ended = _endedObjects[thing++];
                ended.End();
                ended.Detach();
            }
        }

        _endedComponents.Clear();
        _endedObjects.Clear();
        _steps.Sweep();
        _fixedSteps.Sweep();
        _lateSteps.Sweep();
        _sceneLoads.Sweep();
        _pauses.Sweep();
        _quits.Sweep();
        _guis.Sweep();
    }

    internal void Clear()
    {
        foreach (var root in Roots.ToArray())
            root.Destroy();
        Sweep();
    }
}
