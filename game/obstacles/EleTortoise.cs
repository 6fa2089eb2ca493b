namespace VoZurovaRevevo.Triple;

/// <summary>Missiles go for it only while it shows its back.</summary>
public class EleTortoise : EleCrate
{
    public bool isFront { get; set; }
}
