namespace VoZurovaRevevo.Triple;

/// <summary>A value that a state player is still to be told; without one it is a trigger.</summary>
readonly record struct AnimatorNode(string Name, float? Value = null);
