namespace Zintaro.Platform;

/// <summary>Marks a static method without parameters that returns the clips of its class, as text in the notation of <see cref="ClipReader"/>.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ClipsAttribute : Attribute;
