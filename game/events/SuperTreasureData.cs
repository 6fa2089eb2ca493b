/// <summary>A chain of offers that are taken one after the other. It has none yet.</summary>
public sealed class SuperTreasureData
{
    /// <summary>Gives the current offer's award.</summary>
    public void Buy()
    {
    }
}
