namespace VoZurovaRevevo.Triple;

/// <summary>Shows where eggs leave the board.</summary>
public sealed class BananaArrowControl : Component
{
    /// <summary>The last cell that the egg passes.</summary>
    public int column { get; set; }

    /// <inheritdoc cref="column"/>
    public int row { get; set; }
}
