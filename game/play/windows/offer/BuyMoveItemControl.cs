/// <summary>Holds the icon of one thing that comes with more moves.</summary>
public sealed class BuyMoveItemControl : Component
{
    public Image? Icon { get; set; }
}
