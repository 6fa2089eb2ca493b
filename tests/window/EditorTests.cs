using System.Text;

namespace Zintaro.Tests;

/// <summary>The editor's own program, as a designer uses it on the first day.</summary>
public class EditorTests
{
    const string Spawner = "133", Crate = "140", CrateTarget = "10001";

    [Fact]
    public void ADesignerMakesALevelTriesItAndComesBack()
    {
        using var folder = new WorkFolder(70);
        using var screen = new VirtualScreen("--guided", "Editor", (1280, 720), home => File.WriteAllText(
            Path.Combine(Directory.CreateDirectory(Path.Combine(home, "ZintaroEditor")).FullName, "conf.ini"), $"WorkDir={folder.Levels}"));
        var seat = new EditorSeat(screen);

        seat.Click("New");
        seat.Click("Create");
        seat.Until("level", "71");

        Take("Sources", Spawner);
        Edit(() => seat.Drag("0,8", "8,8"));
        Take("Pieces", "Crates", Crate);
        var wanted = Edit(() => seat.Drag("2,0", "6,0"));
        Edit(() => seat.Click("4,4"));
        Assert.Equal(wanted, Edit(() => screen.Do("key ctrl+z")));

        Take("Targets", CrateTarget);
        Edit(() => seat.Click("Target 1"));
        seat.Type("Count 1", "5");
        seat.Until(() => seat["text"]!.Contains($"{{\"TT\":{CrateTarget},\"TV\":5}}"));
        seat.Type("Easy", "25");
        seat.Until(() => seat["text"]!.Contains("\"3\":25,"));
        Assert.Equal("lev_71", seat["unsaved"]);

        // The field still has the focus.
        screen.Do("key ctrl+s");
        seat.Until("unsaved", "");
        var saved = seat["text"]!;

        seat.Click("Play");
        seat.Until("moves", "25");
        seat.Drag("from", "to");
        seat.Until("moves", "24");
        seat.Click("Back");
        seat.Until("level", "71");

        Assert.Equal((saved, saved, ""), (folder["lev_71.json"], seat["text"], seat["unsaved"]));
        Assert.Empty(FaultsOf(folder, 71));
        Assert.False(Directory.Exists(Path.Combine(screen.Home, "Zintaro")));

        void Take(params string[] way)
        {
            foreach (var control in way)
                seat.Click(control);
            seat.Until("brush", way[^1]);
        }

        string? Edit(Action edit)
        {
            var before = seat["text"];
            edit();
            seat.Until(() => seat["text"] != before);
            return seat["text"];
        }
    }

    /// <summary>What the build's check would say, if this were the only shipped level.</summary>
    static List<Fault> FaultsOf(WorkFolder folder, int id)
    {
        using var test = new TestWorld();
        Ship($"lev_{id}.json", folder[$"lev_{id}.json"]!);
        Ship(WorkFolder.Names, folder[WorkFolder.Names]!.Split('\n').Single(line => line.StartsWith($"{id}\t")));
        Ship(WorkFolder.Tuning, folder[WorkFolder.Tuning]!);
        return [.. new LevelsRule().Check(new ContentSources(""))];

        void Ship(string file, string text) =>
            test.World.Files.ReplaceContent($"{LevelLoader.Folder}/{file}", Encoding.UTF8.GetBytes(text));
    }
}
