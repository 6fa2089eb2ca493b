namespace Zintaro.Platform;

/// <summary>Something that plays clips on its object.</summary>
public abstract class Playback : Component
{
    internal abstract void Advance();
}
