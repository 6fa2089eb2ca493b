/// <summary>Opens a chest with awards that are shown and not given.</summary>
public sealed class UITool : Component
{
    public GameItemConf[] itemInfo { get; set; } = [];

    public Template? openChestPrefab { get; set; }

    public void OpenChest()
    {
        if (PopupCreate.Instance.OpenPopup(openChestPrefab, NotAddBg: true) is not { } window)
            return;
        var awards = new ChestAwards([.. itemInfo]) { GoldAddWait = 10, HideBanner = true };
        if (window.Get<AwardChestControl>() is { } awardChest)
        {
            awardChest.SetBackgroundMode(AwardChestControl.BlackBackground);
            awardChest.SetCommonInfo(awards);
        }

        window.Get<ChestControl>()?.SetCommonInfo(awards);
    }
}
