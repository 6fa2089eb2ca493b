/// <summary>The store of a game that sells nothing.</summary>
public sealed class ClosedStore : IStore
{
    public void Buy(string productId, Action<StoreAnswer> answer) => answer(StoreAnswer.NotAvailable);
}
