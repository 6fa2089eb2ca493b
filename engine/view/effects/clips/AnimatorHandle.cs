namespace VoZurovaRevevo.Triple;

/// <summary>Tells a state player one value a step, the newest first, so that each can lead to a state of its own.</summary>
public sealed class AnimatorHandle : Component
{
    readonly List<AnimatorNode> _nodes = [];
    StatePlayer? _animator;

    public void Init(StatePlayer? animator)
    {
        _animator = animator;
        _nodes.Clear();
    }

    public void SetTrigger(string name) => Push(new AnimatorNode(name));

    public void SetBool(string name, bool value) => Push(new AnimatorNode(name, value ? 1 : 0));

    public void SetFloat(string name, float value) => Push(new AnimatorNode(name, value));

    public void SetInteger(string name, int value) => Push(new AnimatorNode(name, value));

    /// <summary>What still waits must not reach the object's next use.</summary>
    protected override void OnDisabled() => _nodes.Clear();

    protected override void OnFixedStep()
    {
        if (_nodes.Count == 0)
            return;
        var (name, value) = _nodes[^1];
        _nodes.RemoveAt(_nodes.Count - 1);
        if (value is { } number)
            _animator?.SetFloat(name, number);
        else
            _animator?.SetTrigger(name);
    }

    /// <summary>A value that is set again replaces the one that waits, or the older would have the last word.</summary>
    void Push(AnimatorNode node)
    {
        for (var i = _nodes.Count - 1; i >= 0; i--)
            if (_nodes[i].Name == node.Name)
                _nodes.RemoveAt(i);
        _nodes.Add(node);
    }
}
