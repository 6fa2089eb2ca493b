namespace ZintaroTools;

/// <summary>The editor's questions and messages, one at a time. While a box is open, it takes all input.</summary>
public sealed class MsgBoxManager : Component
{
    WinMsgBoxCtrl? _winMsgCtrl;

    /// <summary>The service of the open editor scene.</summary>
    public static MsgBoxManager instance => World.Current.Find<MsgBoxManager>()!;

    public bool IsOpen => _winMsgCtrl is not null;

    /// <summary>The message of the open box, or null.</summary>
    public string? Message => _winMsgCtrl?.msg;

    /// <summary>Opens a box in place of an open one, which is never answered.</summary>
    /// <param name="okCallBack">Is told the toggle's state at OK.</param>
    /// <param name="toggleTitle">The box has a toggle unless this is empty.</param>
    public void OpenMsgBox(string msg, GameDelegate.clickOkDelegate? okCallBack = null, string toggleTitle = "", bool toggleState = false)
    {
        var box = _winMsgCtrl = DialogHost.Instance.Open<WinMsgBoxCtrl>();
        if (!string.IsNullOrEmpty(toggleTitle))
            box.SetToggle(toggleTitle, toggleState);
        box.okCallBack = okCallBack;
        box.SetMsg(msg);
        box.destroyCallBack = Forget;
        World.Input.AreKeysTaken = true;
    }

    /// <summary>Opens a box that asks nothing, and goes on whichever button closes it.</summary>
    public void Tell(string msg, OnDestroyDelegate afterwards)
    {
        OpenMsgBox(msg);
        _winMsgCtrl!.destroyCallBack += afterwards;
    }

    protected override void OnWake() => World.Set(this);

    protected override void OnDestroyed() => Forget();

    void Forget()
    {
        if (IsOpen)
            World.Input.AreKeysTaken = false;
        _winMsgCtrl = null;
    }
}
