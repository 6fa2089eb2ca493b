namespace VoZurovaRevevo.Triple;

/// <summary>A jewel that was drawn to become a special piece.</summary>
public sealed record PropsTargetJewel(Qv_Jewel jewel)
{
    public GameEnum.powerUpType powerUp { get; set; }

    /// <summary>Whether a line blaster fires along the row.</summary>
    public bool horizontal { get; set; }

    /// <summary>Whether the jewel has become it.</summary>
    public bool seted { get; set; }
}
