using Zintaro.Platform;

namespace Zintaro.Tests;

public sealed class SaveWatchTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("zintaro-test-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void The_player_is_told_once_and_the_game_keeps_trying()
    {
        var inTheWay = Directory.CreateDirectory(Path.Combine(_folder, "preferences.1.new"));
        using var test = new TestWorld(dataFolder: _folder);
        var world = test.World;
        Errors.Expect("can't be saved");
        Localization.language = "Germany";
        GameScenes.Begin(world);

        Assert.True(world.RunUntil(() => Notice() is not null, atMost: 2 * SaveWatch.RetrySeconds));
        world.Step();
        Assert.StartsWith("Dein Fortschritt", Notice()!.msgText.Text);

        // It was not read, so the next scene has it again.
        world.Scenes.Open(GameScenes.Play);
        world.Run(2 * SaveWatch.RetrySeconds);
        Notice()!.OnOKBtnClick();
        world.Run(3 * SaveWatch.RetrySeconds);
        Assert.Null(Notice());
        Assert.Single(test.Lines, line => line.IsError);

        inTheWay.Delete();
        world.Run(SaveWatch.RetrySeconds + 0.1);
        Assert.Equal(SaveTrouble.None, world.Preferences.Trouble);
        Assert.True(File.Exists(Path.Combine(_folder, "preferences.1")));

        ErrorShowControl? Notice() => world.Scenes.FindAny<ErrorShowControl>();
    }
}
