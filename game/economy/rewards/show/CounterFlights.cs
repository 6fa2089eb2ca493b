using static VoZurovaRevevo.GameEnum;

/// <summary>Sends coins and lives from a reward to the counters that the scene has for them.</summary>
static class CounterFlights
{
    const int FlyingCoins = 5, FlyingLives = 1;

    public static bool HasCounter(GameItemConf award) => (propsType)award.id is propsType.gold or propsType.pointLife or propsType.timeLife;

    /// <summary>Hides the icon and lets the owner of the counter draw the flight. False when no counter takes this award.</summary>
    public static bool Start(InfoAndGo award)
    {
        var (map, icon) = (MapScene.instance, award.iconCtrl.Object);
        var started = false;
        if (award.conf.id == (int)propsType.gold)
        {
            started = Raise(EventNames.EVENT_SHOW_GOLD_FLY_EFFECT, map?.TopsGold, CounterFlight.Coins, FlyingCoins);
            if (icon.World.Scenes.Find("LevelEndWindow(Clone)")?.Get<LevelEndWindow>() is { IsRunning: true } end)
            {
                end.ShowGoldFlyEffect(icon.Position);
                started = true;
            }
        }
        else if (HasCounter(award.conf))
        {
            started = Raise(EventNames.EVENT_SHOW_LIFE_FLY_EFFECT, map?.TopsLife, CounterFlight.Lives, FlyingLives);
        }

        icon.Active = !started;
        return started;

        bool Raise(string name, SceneObject? counter, int type, int pieces)
        {
            if (counter is not null)
                EventSystem.Instance.PushEvent(name, icon.Position, counter.Position, type, pieces);
            return counter is not null;
        }
    }
}
