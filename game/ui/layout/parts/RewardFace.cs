namespace Zintaro.UI;

/// <summary>What the player sees of a reward: a picture and an amount.</summary>
public readonly record struct RewardFace(string Picture, string Amount)
{
    /// <summary>The item's own picture with "x3", or with "30min" when it lasts for a time.</summary>
    public static RewardFace Of(GameItemConf award) => new(
        award.IsGiftPack() ? "gift_box" : ItemIconControl.NormalPictureOf(award) ?? "",
        award.minute < 1 ? $"x{award.num}" : $"{award.minute}{ItemIconControl.MIN_STR}");
}
