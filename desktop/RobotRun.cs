using Zintaro.Window;
using ZintaroTools;

namespace Zintaro.Desktop;

/// <summary>A robot's run from the command line, to its last sentence and its exit code.</summary>
sealed class RobotRun(TestPlan plan)
{
    public ExitCode PlayUnseen(int cores)
    {
        if (!RoomyProcess.IsThis)
            return RoomyProcess.Run();

        var (stop, progress) = (RoomyProcess.WatchForStop(), new ProgressLine());
        var run = new ParallelRun(plan) { Cores = cores };
        run.Progressed += progress.Show;
        run.ErrorFound += progress.Interrupt;
        Refusal? refusal = null;
        refusal = Writing(() => refusal = run.Run(stop)) ?? refusal;
        progress.End();
        if (refusal is not null)
            return Terminal.Say(refusal);
        if (stop.IsCancellationRequested)
            return Terminal.Say(new Refusal(ExitCode.Interrupted, $"Stopped; the lines so far are in {plan.Results.LogPath}."));
        Console.WriteLine(plan.Results.LogPath);
        return run.HasErrors ? ExitCode.Failed : ExitCode.Done;
    }

    public ExitCode PlayInWindow()
    {
        if (Writing(plan.Results.Open) is { } refusal)
            return Terminal.Say(refusal);
        return Show(size: null, world =>
        {
            plan.StartTester();
            // A run on the shipped levels would leave the game open at its end.
            world.Tick += () =>
            {
                if (AutoTestRobot.testing || world.IsOver)
                    return;
                Console.WriteLine(plan.Results.LogPath);
                world.End();
            };
        });
    }

    public ExitCode TakePictures() => Writing(() => Directory.CreateDirectory(plan.Results.Root)) is { } refusal
        ? Terminal.Say(refusal)
        : Show(ScreenShotRobot.PictureSize, _ => plan.StartScreenshots());

    ExitCode Show((int, int)? size, Action<World> start)
    {
        var hasErrors = false;
        var tool = new ToolInWindow(new WindowOptions { Size = size, RunsInBackground = true }, world =>
        {
            world.Log.Written += line => hasErrors |= line.IsError;
            plan.Prepare();
            start(world);
        });
        var code = new GameRun { Tool = tool }.Run();
        return code == ExitCode.Done && hasErrors ? ExitCode.Failed : code;
    }

    Refusal? Writing(Action write)
    {
        try
        {
            write();
            return null;
        }
        catch (Exception e) when (ResultFolder.IsFault(e))
        {
            return new Refusal(ExitCode.WrongArgument, $"The results can't be written to {plan.Results.Root} ({e.Message.TrimEnd('.')}).");
        }
    }
}
