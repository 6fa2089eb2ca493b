namespace VoZurovaRevevo.Triple;

/// <summary>Is hurt by matches in the colour of its fish.</summary>
public class EleFishTank : EleCrate
{
    /// <summary>The fish change their colour after each move.</summary>
    public virtual void ChangeFishColorToRandom()
    {
    }
}
