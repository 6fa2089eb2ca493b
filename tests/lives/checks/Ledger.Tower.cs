namespace Zintaro.Lives;

/// <content>Lives for the tower: a level costs one, a win or a video gives one, and so does time, but there are never more than the most.</content>
public sealed partial class Ledger
{
    static int MostTowerLives => Engine.Instance.engineConfig.GetInt(Tunables.maxGoldLife);

    static int HeldTowerLives => Lives.goldLifeInit ? Lives.goldLife : PrefsWrap.GetInt(Configure.goldlife_key, MostTowerLives);

    void BookTowerLife(string entry) => Book(entry, propsType.pointGoldLife, Due[propsType.pointGoldLife] < MostTowerLives ? 1 : 0);

    void BookTowerRecovery()
    {
        var (gained, period) = (HeldTowerLives - Due[propsType.pointGoldLife], GoldLifeData.GetRecoverOnePointTime());
        if (gained < 1 || HeldTowerLives > MostTowerLives || gained > (int)((_account.TowerWaited + Slack) / period))
            return;
        Book("recovery for the tower", propsType.pointGoldLife, gained);
        _account.TowerWaited = Math.Max(0, _account.TowerWaited - gained * period);
    }
}
