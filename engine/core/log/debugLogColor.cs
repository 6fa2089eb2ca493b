namespace VoZurovaRevevo.Core;

/// <summary>The colour in which a line is shown.</summary>
public enum debugLogColor
{
    red = 0,
    yellow = 1,
    green = 2,
    white = 3,
    black = 4,
    orange = 5,
}
