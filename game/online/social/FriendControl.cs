/// <summary>The two texts of a window about friends.</summary>
public sealed class FriendControl : Component
{
    public LocalizationText? TitleText { get; set; }
    public LocalizationText? TextualText { get; set; }
}
