using System.Collections.Immutable;
using static VoZurovaRevevo.Core.EventNames;

namespace ZintaroTools;

/// <summary>Owns the designer's brushes. Its buttons show palette objects by their layer; the editor has none, and leaves them out.</summary>
public sealed class Tool_ItemView : Component
{
    static readonly ImmutableArray<string> eventList = [EVENT_TOOL_ADDUSERDEFINE, EVENT_TOOL_DELUSERDEFINE];

    public Dictionary<itemDataType, List<SceneObject>> goDict { get; } = [];

    public List<SceneObject> allGo { get; } = [];

    public List<SceneObject> userDefineGo { get; } = [];

    public UserDfineCellManager userDefineCellMan { get; } = new();

    public bool ShowsButtons { get; set; }

    public void OnBackgroundBtn() => ActiveGoWithDatatype(itemDataType.fixBackground);

    public void OnBottomBtn() => ActiveGoWithDatatype(itemDataType.bottomJewel);

    public void OnMiddleBtn() => ActiveGoWithDatatype(itemDataType.middileJewel);

    public void OnJumerLineBtn() => ActiveGoWithDatatype(itemDataType.jumperline);

    public void OnTopBtn() => ActiveGoWithDatatype(itemDataType.topJewel);

    public void OnUserdefineBtn() => ShowOnly(userDefineGo);

    public void OnAllBtn() => ShowOnly(allGo);

    public void ActiveGoWithDatatype(itemDataType t) => ShowOnly(goDict.GetValueOrDefault(t, []));

    public void Clear() => allGo.ForEach(static go => go.Active = false);

    public void DestoryAllGO() => allGo.ForEach(static go => go.Destroy());

    public void EventProcess(string cmd, object? p)
    {
        if (p is UserDefineCell brush)
            userDefineCellMan.Add(brush);
        else if (p is int id && cmd == EVENT_TOOL_DELUSERDEFINE)
            userDefineCellMan.Remove(id);
    }

    protected override void OnWake()
    {
        EventSystem.Instance.RegisterEventHandle(eventList.AsSpan(), EventProcess);
        userDefineCellMan.Load();
        if (userDefineCellMan.Fault is { } fault)
            StartRoutine(Tell(fault));
    }

    protected override void OnDestroyed() => EventSystem.Instance.UnRegistEventHandle(eventList.AsSpan(), EventProcess);

    protected override void OnGui(IDebugGui gui)
    {
        if (!ShowsButtons)
            return;
        using var window = gui.Window("Palette objects");
        (string Label, Action Click)[] buttons =
        [
            ("Ground", OnBackgroundBtn), ("Floor", OnBottomBtn), ("Pieces", OnMiddleBtn), ("Covers", OnTopBtn),
            ("Brushes", OnUserdefineBtn), ("Paths", OnJumerLineBtn), ("All", OnAllBtn),
        ];
        foreach (var (label, click) in buttons)
        {
            if (gui.Button(label))
                click();
            gui.Tip("Show only these");
            gui.Beside();
        }
    }

    /// <summary>There is one message box, and what is wrong with the levels comes first.</summary>
    static IEnumerator<Wait> Tell(string fault)
    {
        do
            yield return Wait.Frame;
        while (MsgBoxManager.instance is not { IsOpen: false });
        MsgBoxManager.instance.OpenMsgBox(fault);
    }

    void ShowOnly(List<SceneObject> objects)
    {
        Clear();
        objects.ForEach(static go => go.Active = true);
    }
}
