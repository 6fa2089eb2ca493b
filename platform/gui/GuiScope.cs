namespace Zintaro.Platform;

/// <summary>The content of a window, an area or a scroll view: all controls until it is disposed.</summary>
public readonly struct GuiScope(Action end) : IDisposable
{
    public void Dispose() => end();
}
