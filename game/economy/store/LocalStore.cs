/// <summary>A store that charges nothing: a window of the game asks whether to buy.</summary>
public sealed class LocalStore : IStore
{
    const string CanvasName = "CanvasStore";

    public void Buy(string productId, Action<StoreAnswer> answer)
    {
        if (World.Current.Scenes.Find(CanvasName) is null)
            Canvas.Create(CanvasName, ShopWaiting.Order + 1).Layer = Layers.UILayer;
        if (PopupCreate.Instance.OpenPopup(World.Current.Templates.Find(LocalStoreWindow.Window), ParentCanvasName: CanvasName) is { } window)
            window.Get<LocalStoreWindow>()!.Offer(productId, answer);
        else
            answer(StoreAnswer.Cancelled);
    }
}
