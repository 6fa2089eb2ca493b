/// <summary>The piggy bank that wins fill with coins.</summary>
public sealed class GoldPigData
{
    public int curCoin { get; set; }

    public bool bought { get; set; }

    /// <summary>The coins for each star of a win.</summary>
    public int GetCoinNumByDifficulty(int difficulty) => 0;
}
