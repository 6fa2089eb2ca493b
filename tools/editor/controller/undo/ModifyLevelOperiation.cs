namespace ZintaroTools;

/// <summary>One edit, as copies of the whole level before and after it.</summary>
/// <remarks>The level that is left takes the place of its copy, so that what the panels changed since is there on the way back.</remarks>
public sealed class ModifyLevelOperiation : Operiation
{
    N_LevelConfig? _levConfigBefore, _levConfigAfter;

    public void SetBefore(N_LevelConfig c, out int hashCode) => _levConfigBefore = CommonFun.DeepClone(c, out hashCode);

    public void SetAfter(N_LevelConfig c, out int hashCode) => _levConfigAfter = CommonFun.DeepClone(c, out hashCode);

    /// <summary>Gives both copies other moves and stars.</summary>
    public void Tune(LevelPropertyInfo row)
    {
        _levConfigBefore?.baseConfig.Tune(row);
        _levConfigAfter?.baseConfig.Tune(row);
    }

    public override void ProcessDo()
    {
        if (LevelTool.Instance?.curLevConfig is { } present)
            SetBefore(present, out _);
        Show(_levConfigAfter);
    }

    public override void ProcessUnDo()
    {
        if (LevelTool.Instance?.curLevConfig is { } present)
            SetAfter(present, out _);
        Show(_levConfigBefore);
    }

    /// <summary>At once: by the next tick another level may be shown, and the copy would take its place.</summary>
    static void Show(N_LevelConfig? copy) =>
        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_LEVELTOOL_REFRESH_LEVELCONFIG, copy);
}
