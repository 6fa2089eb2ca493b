namespace Zintaro.Platform;

/// <summary>A view that fills a frame.</summary>
public abstract class Widget : View
{
    Frame? _frame;

    public Frame Frame => _frame ??= Object.GetOrAdd<Frame>();

    protected internal override void OnWake() => _frame = Object.GetOrAdd<Frame>();
}
