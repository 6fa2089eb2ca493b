using ZintaroTools;

namespace Zintaro.Desktop;

/// <summary>One line on the console that is written over and over. A file or a pipe gets only its last state.</summary>
sealed class ProgressLine
{
    const int Width = 60;

    static readonly TimeSpan Every = TimeSpan.FromSeconds(0.2);

    RunProgress? _last;
    TimeSpan _shown;

    public void Show(RunProgress progress)
    {
        _last = progress;
        if (progress.Took - _shown < Every)
            return;
        _shown = progress.Took;
        Overwrite($"{progress}");
    }

    /// <summary>Says something that stays, above the line.</summary>
    public void Interrupt(string text)
    {
        Overwrite("");
        Terminal.Write(text);
    }

    public void End()
    {
        if (_last is { } progress)
            Interrupt($"{progress}");
    }

    static void Overwrite(string text)
    {
        if (!Console.IsErrorRedirected)
            Console.Error.Write($"\r{text,-Width}\r");
    }
}
