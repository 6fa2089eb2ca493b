namespace Zintaro.Platform;

/// <summary>A view that fills a frame.</summary>
public abstract class Widget : View
{
    Frame? _frame;

    public Frame Frame => _frame ??= Object.GetOrAdd<Frame>();

    /// <summary>Whether the board also hears a gesture that begins on this widget's object. Widgets beneath it still don't.</summary>
    public bool LetsGesturesThrough { get; set; }

    protected internal override void OnWake() => _frame = Object.GetOrAdd<Frame>();
}
