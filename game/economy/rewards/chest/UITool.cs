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
        window.Get<AwardChestControl>()?.SetBackgroundMode(AwardChestControl.backgroudnMode.black);
        window.Get<ChestWindow>()?.SetCommonInfo(awards);
    }
}
