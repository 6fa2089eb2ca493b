namespace Zintaro.UI;

/// <summary>How large a reward is shown.</summary>
/// <param name="Size">The width of a reward; its amount hangs a little below a square of that size.</param>
public sealed record RewardLook(float Size, float PictureSize, float TextSize);
