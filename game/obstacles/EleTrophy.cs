using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <summary>The magic jar, which jewels of its colour fill.</summary>
public class EleTrophy : EleCrate
{
    public jewelColor GetJewelColor() => GameEnumFunc.colorStrToEnum(Object.Tag);
}
