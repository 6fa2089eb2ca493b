using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>Hides cells until it has been given enough of one item.</summary>
public class EleGhostWall : EleBase
{
    /// <summary>The colour of what it collects, if that is a jewel.</summary>
    public jewelColor GetJewelColor() => jewelColor.NONE;
}
