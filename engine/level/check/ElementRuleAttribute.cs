namespace VoZurovaRevevo.Triple;

/// <summary>Marks a static method that is asked about each <see cref="PlacedElement"/> of a kind. It answers what is wrong with it, or null.</summary>
/// <remarks>The answer follows the cell in a sentence: "in the cell 3,4 " + "a gem box holds 12 gems, and has room for 1 to 9".</remarks>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class ElementRuleAttribute(GameEnum.itemType kind) : Attribute
{
    public GameEnum.itemType Kind { get; } = kind;
}
