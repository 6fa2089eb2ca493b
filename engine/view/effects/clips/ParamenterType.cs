namespace VoZurovaRevevo.Triple;

/// <summary>What a state player is told by a value.</summary>
enum ParamenterType
{
    Bool = 0, Float = 1, Int = 2, Trigger = 3,
}
