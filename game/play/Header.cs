/// <summary>Shows moves, targets and boosters above and below the board.</summary>
public sealed class Header : Component
{
    /// <summary>Redraws the counts of the boosters.</summary>
    public void BoosterJustUpdate()
    {
    }
}
