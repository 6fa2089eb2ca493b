/// <summary>Stores whether the player wants notices. A new player has them off.</summary>
public sealed class NoticeButton : SwitchButton
{
    public const string NoticeOn = "notice_on";

    protected override string Key => NoticeOn;

    /// <summary>Nothing sends notices.</summary>
    protected override void Apply(bool on)
    {
    }
}
