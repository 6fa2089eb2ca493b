/// <summary>What is reported about features: a "Step" that the player took in one, or the "List" of those that are open.</summary>
public sealed class UserActData : UserData
{
    public string list { get; set; } = "";

    /// <summary>The number of the feature, from <see cref="UserDataHandle.UserActDataType"/>.</summary>
    public string act { get; set; } = "";

    public string step { get; set; } = "";
}
