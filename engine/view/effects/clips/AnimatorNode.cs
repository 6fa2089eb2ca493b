namespace VoZurovaRevevo.Triple;

/// <summary>A value that a state player is still to be told; a trigger needs none.</summary>
readonly record struct AnimatorNode(string name, ParamenterType type, float value = 0);
