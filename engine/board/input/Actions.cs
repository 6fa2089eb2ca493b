namespace VoZurovaRevevo.Triple;

/// <summary>What the player does with a finger or the mouse, or the back key.</summary>
public enum Actions
{
    Left = 0, Right = 1, Up = 2, Down = 3, Tap = 4, DoubleTap = 5, Escape = 6, Touch = 7,
}
