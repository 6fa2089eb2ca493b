/// <summary>The window that shows a reward.</summary>
public sealed class GiftControl : Component
{
    public const string CoinGift = "giftPackDlg";

    public static GiftControl? curInstance => World.Current.Find<GiftControl>();

    public void SetCommonInfo(GiftAwards awards) => awards.Closed?.Invoke();

    public void Show(IReadOnlyList<GameItemConf> awards, Action? arrived = null) => arrived?.Invoke();
}
