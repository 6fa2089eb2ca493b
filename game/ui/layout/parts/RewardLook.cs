namespace Zintaro.UI;

/// <summary>How large a reward is shown, and on what.</summary>
/// <param name="Size">The width of a reward; its amount hangs a little below a square of that size.</param>
public sealed record RewardLook(float Size, float PictureSize, float TextSize, string? Ground = null)
{
    public static readonly RewardLook Plain = new(Size: 170, PictureSize: 144, TextSize: 48);

    /// <summary>For a card, or a row of a list.</summary>
    public static readonly RewardLook Small = new(Size: 112, PictureSize: 92, TextSize: 32) { Gap = 8 };

    /// <summary>On a round dish, for the moment in which it is given.</summary>
    public static readonly RewardLook Dish = new(Size: 200, PictureSize: 142, TextSize: 52, Ground: "award_dish") { Gap = 10 };

    public float Gap { get; init; } = 20;
}
