using System.Numerics;

/// <content>The counters of lives and coins, and the shops behind them.</content>
public sealed partial class MapScene
{
    Life _lives = null!;
    CoinDisplay _coins = null!;
    ShopBtnControl _shop = null!;

    /// <summary>Shows the coins that the player has.</summary>
    public void UpdateCoinAmountLabel(float IsGoldAddWait = 0)
    {
        if (IsGoldAddWait == 0)
            _coins.UpdateCoin(Player.playerCoin);
    }

    public void ShopLifeButtonClick() => LifeButtonClick(openMust: false);

    public void LifeButtonClick(bool openMust) => OpenOnce(ShopLifeControl.ObjectName, Configure.ShopLife, Canvases.Main, openMust);

    public void OpenGoldLifeShop() => OpenOnce(ShopGoldLifeCtrl.ObjectName, Configure.ShopGoldLife, Canvases.High);

    void OpenOnce(string name, string template, string canvas, bool openMust = false)
    {
        if (World.Scenes.Find(name) is null)
            PopupCreate.Instance.OpenPopup(World.Templates.Find(template), openMust, canvas);
    }

    void FurnishCounters(SceneObject canvas)
    {
        var top = new Layout(canvas, Canvas.Design.X).At(Anchor.Top, new Vector2(0, -45)).Object;
        _lives = Life.On(top, ShopLifeButtonClick);
        _coins = CoinDisplay.On(top);
        _shop = ShopBtnControl.On(canvas, Anchor.TopLeft, new Vector2(24, -24));
    }

    void HearCounters(string cmd, object? p)
    {
        if (cmd is EventNames.EVENT_UPDATE_LIFE_UI or EventNames.EVENT_UPDATE_LIFEANDCOIN or EventNames.EVENT_SHOW_LIFE_FLY_EFFECT)
        {
            _lives.SetDispalyLife();
            _lives.SetDisplayTimerInfinite();
        }

        // The map has no flights of its own yet: coins that were bought fly as they do in a level.
        if (cmd is EventNames.EVENT_SHOW_GOLD_FLY_EFFECT && CounterFlight.Read(p) is { } flight)
            EventSystem.Instance.PushEvent(EventNames.EVENT_SHOW_COIN_FLY_EFFECT, flight.start, flight.end, flight.count);

        if (cmd is EventNames.EVENT_UPDATE_LIFEANDCOIN or EventNames.EVENT_SHOW_GOLD_FLY_EFFECT)
            UpdateCoinAmountLabel();
        else if (cmd is EventNames.EVENT_SHOPLIFE_UISHOW)
            LifeButtonClick(openMust: true);
        else if (cmd is EventNames.EVENT_OPEN_GOLDLIFESHOP)
            OpenGoldLifeShop();
    }
}
