namespace VoZurovaRevevo.Triple;

/// <summary>A picture that hits put together.</summary>
public class ElePuzzle : Block
{
    public override void OnHit(in HitArgs hit)
    {
    }
}
