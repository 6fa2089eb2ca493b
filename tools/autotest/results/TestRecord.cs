namespace ZintaroTools;

/// <summary>Takes down what the tester finds: as it happens, in the player's folder. Whoever starts the tester may give it another record.</summary>
public class TestRecord
{
    public ResultFolder Folder { get => field ??= new ResultFolder(World.Current.Files.DataFolder); init; }

    /// <summary>An old picture that can't be deleted is logged, and the run still gets a new result file.</summary>
    public virtual void Begin()
    {
        FileIO.DeleteDirectory(Folder.PicPath);
        Write(Folder.Begin);
    }

    public virtual void Add(string line) => Write(() => Folder.Append([line]));

    public virtual void KeepFailure(FailedAttempt attempt) => ScreenCapture.Take(Folder.FailurePath(attempt.Level, "png"));

    /// <inheritdoc cref="ResultLine.Summary"/>
    public virtual void End(int levels, TimeSpan took, IReadOnlyList<int> failed, int retried) =>
        Write(() => Folder.Append(ResultLine.Summary(levels, took, failed, retried)));

    /// <summary>Hands the result file to whoever shows it.</summary>
    public virtual void Show(Action<string> open) => open(Folder.LogPath);

    void Write(Action write)
    {
        try
        {
            write();
        }
        catch (Exception e) when (ResultFolder.IsFault(e))
        {
            DebugWrap.LogError($"The results can't be written to {Folder.Root}: {e.Message}");
        }
    }
}
