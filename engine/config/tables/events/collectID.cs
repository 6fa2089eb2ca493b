/// <summary>The ladders of the collection missions.</summary>
public enum collectID
{
    collectJewel = 1,
    makePowerUp = 2,

    /// <summary>The ladder of the days on which blue jewels are collected.</summary>
    collectJewel2 = 3,
}
