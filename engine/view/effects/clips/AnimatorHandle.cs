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

    public void SetTrigger(string name) => Push(new AnimatorNode(name, ParamenterType.Trigger));

    public void SetBool(string name, bool value) => Push(new AnimatorNode(name, ParamenterType.Bool, value ? 1 : 0));

    public void SetFloat(string name, float value) => Push(new AnimatorNode(name, ParamenterType.Float, value));

    public void SetInteger(string name, int value) => Push(new AnimatorNode(name, ParamenterType.Int, value));

    /// <summary>What still waits must not reach the object's next use.</summary>
    protected override void OnDisabled() => _nodes.Clear();

    protected override void OnFixedStep()
    {
        if (_nodes.Count == 0)
            return;
        var (name, type, value) = _nodes[^1];
        _nodes.RemoveAt(_nodes.Count - 1);
        switch (type)
        {
            case ParamenterType.Trigger:
                _animator?.SetTrigger(name);
                break;
            case ParamenterType.Bool:
                _animator?.SetBool(name, value != 0);
                break;
            case ParamenterType.Int:
                _animator?.SetInteger(name, (int)value);
                break;
            default:
                _animator?.SetFloat(name, value);
                break;
        }
    }

    /// <summary>A value that is set again replaces the one that waits, or the older would have the last word.</summary>
    void Push(AnimatorNode node)
    {
        for (var i = _nodes.Count - 1; i >= 0; i--)
            if (_nodes[i].name == node.name)
                _nodes.RemoveAt(i);
        _nodes.Add(node);
    }
}
