namespace VoZurovaRevevo.Triple;

/// <summary>The home of the squirrel. No template has one yet.</summary>
public class EleDogEnd : Block
{
    public override void OnHit(in HitArgs hit)
    {
    }

    /// <summary>Its flight to the header is over.</summary>
    public void Destory() => Object.Destroy();
}
