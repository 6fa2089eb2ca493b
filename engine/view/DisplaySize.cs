namespace VoZurovaRevevo.Triple;

/// <summary>Fits the camera to the board.</summary>
public sealed class DisplaySize : Component
{
    /// <summary>How far the camera stands from the lowest row of a part, at its first move and at those that follow.</summary>
    public const float Y_OFFSET_MulDisplay_MoveToTop = 0.16f, Y_OFFSET_MulDisplay_MoveToBottom = 0.06f;

    /// <summary>Shows the board, or the part of it that is played.</summary>
    public void Fit(Level level, bool hasBanner)
    {
    }

    /// <summary>The height of the camera at which a part of the board is shown.</summary>
    public float GetYMulDisplay(int bottom) => Position.Y;
}
