/// <summary>Sends coins and lives from a reward to the counters that the scene has for them.</summary>
static class CounterFlights
{
    const int FlyingCoins = 5, FlyingLives = 1;

    public static bool HasCounter(GameItemConf award) => (propsType)award.id is propsType.gold or propsType.pointLife or propsType.timeLife;

    /// <summary>Hides the icon and lets the owner of the counter draw the flight. False when no counter takes this award.</summary>
    public static bool Start(InfoAndGo award)
    {
        var icon = award.iconCtrl.Object;
        icon.Active = !(HasCounter(award.conf) && Start((propsType)award.conf.id, icon.Position));
        return !icon.Active;
    }

    /// <summary>Coins or lives fly from a place. False when the scene has no counter for them.</summary>
    public static bool Start(propsType item, Vector3 from)
    {
        var map = MapScene.instance;
        if (item != propsType.gold)
            return Raise(EventNames.EVENT_SHOW_LIFE_FLY_EFFECT, map?.TopsLife, CounterFlight.Lives, FlyingLives);

        var started = Raise(EventNames.EVENT_SHOW_GOLD_FLY_EFFECT, map?.TopsGold, CounterFlight.Coins, FlyingCoins);
        if (World.Current.Scenes.Find(LevelEndWindow.OpenName)?.Get<LevelEndWindow>() is not { IsRunning: true } end)
            return started;
        end.ShowGoldFlyEffect(from);
        return true;

        bool Raise(string name, SceneObject? counter, int type, int pieces)
        {
            if (counter is not null)
                EventSystem.Instance.PushEvent(name, new CounterFlight(from, counter.Position, type, pieces));
            return counter is not null;
        }
    }
}
