namespace Zintaro.Platform;

/// <summary>How a picture joins what lies below it.</summary>
public enum Blend : byte
{
    Normal,

    /// <summary>Adds its light: for glows and beams.</summary>
    Additive,
}
