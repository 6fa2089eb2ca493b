namespace VoZurovaRevevo.Triple;

/// <summary>Draws a border around each group of soil.</summary>
public sealed class SoilHandle : Singleton<SoilHandle>
{
    public void CreateSoilBorder(Dictionary<int, List<EleSoil>> soilDict)
    {
    }
}
