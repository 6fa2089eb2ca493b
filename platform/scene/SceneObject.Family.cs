using System.Buffers;

namespace Zintaro.Platform;

/// <content>Parents, children and their order.</content>
public sealed partial class SceneObject
{
    /// <summary>The object that this one moves, turns and sleeps with. Setting it keeps the local place.</summary>
    public SceneObject? Parent
    {
        get => _parent;
        set => SetParent(value, keepWorldPlace: false);
    }

    /// <summary>The living children in their order. The list may change while it is walked through.</summary>
    public ChildList Children => new(this);

    /// <summary>Its place among its living siblings, 0 being the first.</summary>
    public int SiblingIndex
    {
        get
        {
            var index = 0;
            foreach (var sibling in Siblings)
            {
                if (sibling == this)
                    break;
                if (!sibling.IsDestroyed)
                    index++;
            }

            return index;
        }
        set
        {
            var siblings = Siblings;
            siblings.Remove(this);
            var at = 0;
            for (var living = 0; at < siblings.Count; at++)
            {
                if (siblings[at].IsDestroyed)
                    continue;
                if (living++ == value)
                    break;
            }

            siblings.Insert(at, this);
        }
    }

    List<SceneObject> Siblings => _parent?._children ?? _world.Scenes.Roots;

    public void SetParent(SceneObject? parent, bool keepWorldPlace)
    {
        if (parent == _parent || IsDestroyed)
            return;
        if (parent?.IsWithin(this) == true)
            throw new InvalidOperationException($"{this} can't be put below itself.");

        var (position, rotation, scale) = (Position, Rotation, WorldScale);
        Siblings.Remove(this);
        _parent = parent;
        Siblings.Add(this);
        Moved();
        for (var i = 0; i < _components.Count; i++)
            _components[i].Call(static c => c.OnParentChanged());
        if (keepWorldPlace)
        {
            WorldScale = scale;
            Rotation = rotation;
            Position = position;
        }

        Refresh();
    }

    public void ToFirst() => SiblingIndex = 0;

    public void ToLast() => SiblingIndex = int.MaxValue;

    /// <summary>The child of that name, or along a path such as "panel/title", active or not.</summary>
    public SceneObject? Child(string path)
    {
        var at = this;
        foreach (var range in path.AsSpan().Split('/'))
        {
            var name = path.AsSpan(range);
            SceneObject? next = null;
            foreach (var child in at._children)
            {
                if (!child.IsDestroyed && name.SequenceEqual(child._name))
                {
                    next = child;
                    break;
                }
            }

            if (next is null)
                return null;
            at = next;
        }

        return at;
    }

    /// <summary>Whether this is <paramref name="other"/> or lies below it.</summary>
    public bool IsWithin(SceneObject other)
    {
        for (var at = this; at is not null; at = at._parent)
            if (at == other)
                return true;
        return false;
    }

    public void DestroyChildren()
    {
        foreach (var child in Children)
            child.Destroy();
    }

    /// <summary>The living children of an object.</summary>
    public readonly struct ChildList(SceneObject parent)
    {
        public int Count
        {
            get
            {
                var count = 0;
                foreach (var child in parent._children)
                    if (!child.IsDestroyed)
                        count++;
                return count;
            }
        }

        public SceneObject this[int index]
        {
            get
            {
                foreach (var child in parent._children)
                    if (!child.IsDestroyed && index-- == 0)
                        return child;
                throw new ArgumentOutOfRangeException(nameof(index));
            }
        }

        public Enumerator GetEnumerator() => new(parent._children);
    }

    /// <summary>Walks through the children that lived when the walk began.</summary>
    public struct Enumerator : IDisposable
    {
        readonly SceneObject[] _all;
        readonly int _count;
        int _next;

        internal Enumerator(List<SceneObject> children)
        {
            _count = children.Count;
            _all = ArrayPool<SceneObject>.Shared.Rent(_count);
            children.CopyTo(_all);
        }

        public SceneObject Current { get; private set; } = null!;

        public bool MoveNext()
        {
            while (_next < _count)
            {
                Current = _all[_next++];
                if (!Current.IsDestroyed)
                    return true;
            }

            return false;
        }

        public readonly void Dispose()
        {
            _all.AsSpan(0, _count).Clear();
            ArrayPool<SceneObject>.Shared.Return(_all);
        }
    }
}
