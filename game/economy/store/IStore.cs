/// <summary>Sells products for money.</summary>
public interface IStore
{
    /// <summary>Offers a product to the player, and answers once: now or later.</summary>
    /// <param name="productId">The store id of the game, "." and the product's suffix.</param>
    /// <param name="answer">Called on the game's thread.</param>
    void Buy(string productId, Action<StoreAnswer> answer);
}
