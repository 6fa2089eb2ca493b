namespace VoZurovaRevevo.Triple;

/// <summary>The names of the boosters that the player can use during a level.</summary>
public static class BoosterNames
{
    public const string Hammer = "Lightening", Cross = "HVHit", Glove = "Glove", Storm = "Storm";
}
