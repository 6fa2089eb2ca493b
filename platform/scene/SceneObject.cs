using System.Diagnostics.CodeAnalysis;

namespace Zintaro.Platform;

/// <summary>A thing in the scene: a place, a name, children, and components that make it do something.</summary>
public sealed partial class SceneObject
{
    readonly List<SceneObject> _children = [];
    readonly List<Component> _components = [];
    readonly World _world;
    string _name;
    SceneObject? _parent;
    bool _active = true;
    bool _lives;

    public SceneObject(string name = "object", SceneObject? parent = null)
        : this(World.Current, name, parent, building: false)
    {
    }

    SceneObject(World world, string name, SceneObject? parent, bool building)
    {
        _world = world;
        _name = name;
        _parent = parent;
        IsBuilding = building;
        Id = world.Scenes.NextId();
        parent?._children.Add(this);
        if (parent is null)
            world.Scenes.AddRoot(this);
        _lives = !building && (parent is null || parent.IsActive);
        if (_lives)
            world.Scenes.Index(this);
    }

    public World World => _world;

    /// <summary>Names this object in its world and is never given again.</summary>
    public int Id { get; }

    public string Name
    {
        get => _name;
        set
        {
            if (_name == value)
                return;
            if (IsActive)
                _world.Scenes.Forget(this);
            _name = value;
            if (IsActive)
                _world.Scenes.Index(this);
        }
    }

    /// <summary>A free text by which code tells objects apart, such as a jewel's colour.</summary>
    public string Tag { get; set; } = "";

    /// <summary>The template that this object was made from.</summary>
    public Template? Template { get; private set; }

    /// <summary>True from the moment that destroying was asked for.</summary>
    public bool IsDestroyed { get; private set; }

    /// <summary>The object's own flag; it lives only while all its parents are active too.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value || IsDestroyed)
                return;
            _active = value;
            Refresh();
        }
    }

    /// <summary>Whether this object and all its parents are active.</summary>
    public bool IsActive => _lives && !IsDestroyed;

    /// <summary>True while a template or a copy furnishes the object: its components wake when that is done.</summary>
    internal bool IsBuilding { get; private set; }

    /// <summary>The routines that the object's components host.</summary>
    internal int Hosted { get; set; }

    /// <summary>Whether the object outlives the scene; it counts for objects without a parent.</summary>
    public bool Survives { get; set; }

    /// <summary>Makes an object from <paramref name="template"/>, named after it; null gives null.</summary>
    [return: NotNullIfNotNull(nameof(template))]
    public static SceneObject? From(Template? template, SceneObject? parent = null, Vector3? at = null)
    {
        if (template is null)
            return null;

        var made = new SceneObject(World.Current, template.Name + "(Clone)", parent, building: true) { Template = template };
        made.Build(() =>
        {
            template.Furnish(made);
            if (at is { } place)
                made.Position = place;
        });
        return made;
    }

    /// <summary>Destroys the object at the end of the step; it reads as absent at once.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        MarkDestroyed();
        _world.Scenes.SweepLater(this);
    }

    /// <summary>The object with its parents' names, for messages.</summary>
    public override string ToString() => _parent is null ? _name : $"{_parent}/{_name}";

    /// <summary>Furnishes the object while its components sleep, and then wakes them.</summary>
    void Build(Action furnish)
    {
        try
        {
            furnish();
        }
        catch
        {
            Destroy();
            throw;
        }

        IsBuilding = false;
        Refresh();
    }

    void MarkDestroyed()
    {
        if (IsActive)
            _world.Scenes.Forget(this);
        IsDestroyed = true;
        foreach (var child in _children)
            if (!child.IsDestroyed)
                child.MarkDestroyed();
    }

    /// <summary>Runs the last calls of an object that was destroyed, and of all below it.</summary>
    internal void End()
    {
        // A child that was made after its parent was destroyed.
        if (!IsDestroyed)
            MarkDestroyed();
        var ended = 0;
        for (; ended < _children.Count; ended++)
            _children[ended].End();
        for (var i = 0; i < _components.Count; i++)
            _components[i].End();
        // Last calls may have made more children.
        for (; ended < _children.Count; ended++)
            _children[ended].End();
        _components.Clear();
        _children.Clear();
    }

    /// <summary>Takes a destroyed object out of its parent.</summary>
    internal void Detach()
    {
        if (_parent is { } parent)
            parent._children.Remove(this);
        else
            _world.Scenes.RemoveRoot(this);
    }

    void Refresh()
    {
        var lives = _active && !IsBuilding && !IsDestroyed && (_parent is null || _parent.IsActive);
        if (lives == _lives)
            return;

        _lives = lives;
        if (lives)
        {
            _world.Scenes.Index(this);
        }
        else
        {
            _world.Scenes.Forget(this);
            _world.Routines.OwnerSleeps(this);
        }

        // A component may add others, or turn the object off again, while it is told.
        for (var i = 0; i < _components.Count && _lives == lives && !IsDestroyed; i++)
            _components[i].Refresh();
        for (var i = 0; i < _children.Count && _lives == lives && !IsDestroyed; i++)
            _children[i].Refresh();
    }
}
