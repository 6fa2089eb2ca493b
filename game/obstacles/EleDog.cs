namespace VoZurovaRevevo.Triple;

/// <summary>The squirrel, which goes a step towards its home for each acorn. No template has one yet.</summary>
public class EleDog : MoveEle
{
    /// <summary>An acorn has arrived.</summary>
    public virtual void AddMoveCount()
    {
    }
}
