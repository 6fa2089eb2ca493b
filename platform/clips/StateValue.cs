namespace Zintaro.Platform;

/// <summary>What a state player was told under a name; a trigger is forgotten once it has led to a state.</summary>
readonly record struct StateValue(float Number, bool IsTrigger = false);
