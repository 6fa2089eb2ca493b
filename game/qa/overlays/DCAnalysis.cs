namespace Zintaro.Qa;

/// <summary>Samples the draw calls of a level in play, and logs their mean and their peak.</summary>
public sealed class DCAnalysis : DebugPanel
{
    readonly List<int> _setPassCall = [];
    readonly DrawList _frame = new();
    float _curInterval;

    public float checkInterval { get; set; } = 0.5f;

    public void AddInfo(int num)
    {
        if (GameManager.current is not null && QvMapData.Instance.gameMode == GameModes.Play)
            _setPassCall.Add(num);
    }

    protected override void OnStep()
    {
        if ((_curInterval -= Clock.Step) > 0)
            return;
        _curInterval = checkInterval;
        World.Drawing.Draw(_frame);
        AddInfo(_frame.Batches.Length);
    }

    protected override void Draw(IDebugGui gui)
    {
        if (!gui.Button("Print Info"))
            return;
        var (count, most) = (_setPassCall.Count, _setPassCall.Append(0).Max());
        Log.Info($"<color=red>Sample:{count}, avg:{_setPassCall.Sum() / Math.Max(count, 1)}, max:{most}</color>");
    }
}
