/// <summary>The large creature that is beaten with special pieces and jewels of its colours.</summary>
public sealed class EleBoss : EleBase
{
    public int curLife { get; set; }

    public int maxLife { get; set; }
}
