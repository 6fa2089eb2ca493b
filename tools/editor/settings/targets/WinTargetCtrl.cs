using static VoZurovaRevevo.Core.EventNames;

namespace ZintaroTools;

/// <summary>A window on the list of a level's targets. It builds no rows; designers use <see cref="BasicConfigWinCtrl"/>.</summary>
public sealed class WinTargetCtrl : EditorDialog
{
    const int MostTargets = 5;

    static readonly string[] eventList = [EVENT_LEVELTOOL_MODIYTARGETINFO, EVENT_LEVELTOOL_DELTARGET, EVENT_LEVELTOOL_ADDTARGET];

    public List<N_TargetConfig> configList { get; private set; } = [];

    public List<Tool_TargetItemCtrl> targetItemCtrlList { get; } = [];

    protected override bool IsModal => false;

    protected override string Title => "List of targets";

    public void SetConfig(List<N_TargetConfig> configs)
    {
        configList = configs;
        DisplayAllTargetItem();
    }

    public void DisplayAllTargetItem()
    {
        foreach (var row in targetItemCtrlList)
            row.Object.Destroy();
        targetItemCtrlList.Clear();
    }

    /// <summary>Asks each row for its count; none is stored.</summary>
    public void FindModiyAndSetTargetCount() => targetItemCtrlList.ForEach(row => row.GetTargetCount());

    public void OnOK()
    {
        FindModiyAndSetTargetCount();
        EventSystem.Instance.PushEvent(EVENT_LEVELTOOL_MODIFYTARGETCONFIG, configList);
        Close();
    }

    public void OnAdd()
    {
        if (configList.Count < MostTargets)
            EventSystem.Instance.PushEvent(EVENT_LEVELTOOL_OPENTARGETITEMICONWIN);
    }

    protected override void OnWake() => EventSystem.Instance.RegisterEventHandle(eventList, EventProcess);

    protected override void OnStart() => DisplayAllTargetItem();

    protected override void OnDestroyed() => EventSystem.Instance.UnRegistEventHandle(eventList, EventProcess);

    protected override void Draw(IDebugGui gui)
    {
        foreach (var row in targetItemCtrlList)
            row.Draw(gui);
        using (gui.Disabled(configList.Count >= MostTargets))
            if (gui.Button("Add"))
                OnAdd();
        gui.Tip("Show the kinds of targets");
        if (Confirms(gui))
            OnOK();
    }

    void EventProcess(string cmd, object? p)
    {
        if (cmd != EVENT_LEVELTOOL_DELTARGET || p is not int index || index < 0 || index >= configList.Count)
            return;
        configList.RemoveAt(index);
        DisplayAllTargetItem();
    }
}
