namespace Zintaro.Platform;

/// <summary>Marks the rare static field that changes and yet is shared by all worlds, with the reason why it may.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ProcessWideAttribute(string reason) : Attribute
{
    public string Reason { get; } = reason;
}
