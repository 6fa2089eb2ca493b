namespace ZintaroTools;

/// <summary>Writes what the window shows to a file.</summary>
static class ScreenCapture
{
    /// <summary>Takes the next frame, and creates the folder if it is missing. What can't be written is logged as an error.</summary>
    /// <param name="then">Hears whether the file is there.</param>
    public static void Take(string file, Action<bool>? then = null) => World.Current.Drawing.TakeSnapshot(frame =>
    {
        var isWritten = Write(file, frame);
        then?.Invoke(isWritten);
    });

    static bool Write(string file, Texture frame)
    {
        try
        {
            new FileInfo(file).Directory!.Create();
            Files.WriteWhole(file, frame.ToPng());
            return true;
        }
        catch (Exception e) when (ResultFolder.IsFault(e))
        {
            DebugWrap.LogError($"The picture {file} can't be written: {e.Message}");
            return false;
        }
    }
}
