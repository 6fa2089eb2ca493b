/// <content>The moves that cost no coins: those of the first levels, and those for a booster.</content>
public sealed partial class LoadingBoard
{
    /// <summary>The five-moves boosters that the player held when the window opened.</summary>
    public int fireMoveItemCount { get; private set; }

    static bool IsFree => Player.openedLevel <= Engine.Instance.engineConfig.Get(Tunables.FreeGetMoveLevel);

    bool TakesBooster => fireMoveItemCount > 0 && !IsFree;

    protected override bool CanPay => TakesBooster || IsFree || base.CanPay;

    protected override void Pay()
    {
        if (TakesBooster)
            TripleGameData.Instance.ChangePropsCount(propsType.fiveMove, -1, 0);
        else if (IsFree)
            CountPurchase();
        else
            base.Pay();
    }

    void ChooseOffer()
    {
        fireMoveItemCount = TripleGameData.Instance.GetProp(propsType.fiveMove)?.count ?? 0;
        if (TakesBooster)
            _itemList = [new GameItemConf((int)propsType.fiveMove, 1, 0)];
        else if (IsFree)
            ChoosePack(0);
        else
            ChooseNextPack();
    }
}
