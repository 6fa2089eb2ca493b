/// <summary>Opens and closes a panel that has clips for both.</summary>
public sealed class UIAnimation : Component
{
    const string Flag = "open";

    public StatePlayer ani { get; set; } = null!;

    public bool open { get; private set; }

    public void Open()
    {
        if (open)
            return;
        Object.Active = true;
        Turn(true);
    }

    /// <summary>The panel's clip takes it away; the object stays active.</summary>
    public void Close()
    {
        if (open)
            Turn(false);
    }

    void Turn(bool on)
    {
        ani.SetBool(Flag, on);
        open = on;
    }
}
