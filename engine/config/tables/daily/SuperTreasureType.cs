/// <summary>How an item of the super treasure is had.</summary>
public enum SuperTreasureType
{
    free = 0,
    cash = 1,
    ad = 2,
}
