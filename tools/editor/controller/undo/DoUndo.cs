namespace ZintaroTools;

/// <summary>The edits of the level that is shown, and those that were taken back.</summary>
public sealed class DoUndo : Singleton<DoUndo>
{
    readonly Stack<Operiation> _undoStack = [], _doStack = [];

    public bool CanUndo => _undoStack.Count > 0;

    public void Add(Operiation operation)
    {
        _doStack.Clear();
        _undoStack.Push(operation);
    }

    public void Undo()
    {
        if (!_undoStack.TryPop(out var operation))
            return;
        operation.ProcessUnDo();
        _doStack.Push(operation);
    }

    /// <summary>Does again what was last taken back.</summary>
    public void Do()
    {
        if (!_doStack.TryPop(out var operation))
            return;
        operation.ProcessDo();
        _undoStack.Push(operation);
    }

    /// <summary>Others have changed the level's moves and stars: no step may bring the old ones back.</summary>
    public void Tune(LevelPropertyInfo row)
    {
        foreach (var operation in _undoStack.Concat(_doStack).OfType<ModifyLevelOperiation>())
            operation.Tune(row);
    }

    public void ClearAll()
    {
        _undoStack.Clear();
        _doStack.Clear();
    }
}
