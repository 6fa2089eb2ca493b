/// <summary>What becomes of the bubble between two steps of a lesson.</summary>
public enum BubbleExit
{
    Vanishes,
    Shrinks,
    Stays,
}
