/// <summary>How the player gets an item of the super treasure.</summary>
public enum SuperTreasureType
{
    free = 0,
    cash = 1,
    ad = 2,
}
