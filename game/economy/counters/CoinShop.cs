/// <summary>The way to the coin shop for whoever finds the player short of coins.</summary>
static class CoinShop
{
    /// <summary>Opens it unless it is open, and answers whether it did.</summary>
    public static bool Open(string canvas, Action? closed = null)
    {
        var world = World.Current;
        if (world.Scenes.Find("ShopWin(Clone)") is not null
            || PopupCreate.Instance.OpenPopupReturnPopUp(world.Templates.Find(Configure.ShopWin), ParentCanvasName: canvas) is not { } shop)
            return false;
        shop.closeCallBack += _ => closed?.Invoke();
        return true;
    }
}
