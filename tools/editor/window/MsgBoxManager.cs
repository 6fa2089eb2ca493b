namespace ZintaroTools;

/// <summary>The editor's questions and messages, one at a time.</summary>
public sealed class MsgBoxManager : Component
{
    public static MsgBoxManager? instance => World.Current.Find<MsgBoxManager>().Alive();

    public bool IsOpen => false;

    public void OpenMsgBox(string msg, Action<bool>? okCallBack = null, string toggleTitle = "", bool toggleState = false) =>
        Log.Warning(msg);

    protected override void OnWake() => World.Set(this);
}
