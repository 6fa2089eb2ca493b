namespace Zintaro.Platform;

/// <summary>A word that a clip says at a set time.</summary>
readonly record struct ClipCall(float At, string Name, string Argument);
