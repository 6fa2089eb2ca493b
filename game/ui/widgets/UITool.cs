/// <summary>Opens a chest with awards, which are not reported.</summary>
public sealed class UITool : Component
{
    public GameItemConf[] itemInfo { get; set; } = [];

    public Template? openChestPrefab { get; set; }

    public void OpenChest()
    {
        if (PopupCreate.Instance.OpenPopup(openChestPrefab, NotAddBg: true) is not { } window)
            return;
        var awards = new ChestAwards([.. itemInfo]) { GoldAddWait = CounterUpdate.UntilLanded, HideBanner = true };
        if (window.Get<AwardChestControl>() is { } awardChest)
        {
            awardChest.SetBackgroundMode(AwardChestControl.backgroudnMode.black);
            awardChest.SetCommonInfo(awards);
        }

        window.Get<ChestControl>()?.SetCommonInfo(awards);
    }
}
