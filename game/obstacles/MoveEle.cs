namespace VoZurovaRevevo.Triple;

/// <summary>An obstacle that travels along a line of cells.</summary>
public abstract class MoveEle : Block
{
    /// <summary>Whether it has reached the end of its line.</summary>
    public bool complete { get; set; }

    public override void OnHit(in HitArgs hit)
    {
    }

    /// <summary>The keys of the cells on its way.</summary>
    public List<int>? line { get; set; }

    public int lineIndex { get; set; }

    public void Init(List<int> line, int index) => (this.line, lineIndex) = (line, index);
}
