/// <summary>Tells the components of its object which of two variants they are.</summary>
public sealed class ABVersion : Component
{
    const int Unread = -1;

    public string remotekey { get; set; } = "";

    /// <summary>Read once, when the component wakes, unless it was set before.</summary>
    public int remoteValue { get; set; } = Unread;

    public int getCurrentRemoteValue() => remoteValue;

    public bool IsCurrentRemoteValueOn() => remoteValue == 1;

    protected override void OnWake()
    {
        if (remoteValue == Unread)
            remoteValue = FireBaseABVersion.GetABValue(remotekey);
    }
}
