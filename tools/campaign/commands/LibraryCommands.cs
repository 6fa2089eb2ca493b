using System.CommandLine;

namespace ZintaroTools.Campaign;

/// <summary>The commands for whoever draws outlines and motifs.</summary>
static class LibraryCommands
{
    public static Command Show()
    {
        var names = new Argument<string[]>("motifs") { Description = "Their names", Arity = ArgumentArity.OneOrMore };
        var with = new Option<string>("--with") { Description = "Only boards with this element" };
        var count = Options.Count("--boards", "How many of each motif", 10);
        var text = new Option<bool>("--text") { Description = "Print the boards, too" };
        var files = new Option<bool>("--files") { Description = "Write the boards as level files, too, for the command play" };
        var command = new Command("show", "Check what motifs give on their outlines, and paint it")
            { names, with, count, text, files, Options.Seed, Options.Out };
        command.SetAction(given =>
        {
            var library = Read();
            var only = given.GetValue(with) is { } name
                ? Elements.Find(name) ?? throw new SourceException($"There is no element \"{name}\".") : null;
            var boards = new List<Candidate>();
            foreach (var wanted in given.GetRequiredValue(names))
            {
                var motif = library.Motifs.Find(it => it.Name == wanted) ?? throw new SourceException($"There is no motif \"{wanted}\".");
                var trial = new MotifTrial(library, motif, given.GetValue(Options.Seed), only);
                Console.WriteLine(string.Join("\n  refused ", [trial, .. trial.Refusals.Lines]));
                boards.AddRange(trial.Boards.Take(given.GetValue(count)));
            }

            foreach (var board in boards.Where(_ => given.GetValue(text)))
                Console.WriteLine($"\n{board.Recipe.Idea}\n{BoardText.Write(board.Level)}");
            if (given.GetValue(files))
                WriteFiles(Directory.CreateDirectory(given.GetRequiredValue(Options.Out)).FullName, boards);
            Paint(given, "motifs", boards.Select(board => ($"{board.Recipe.Layout.Motif} on {board.Recipe.Layout.Outline}", board.Level)));
            return library.Faults.Count == 0 && boards.Count > 0 ? 0 : 1;
        });
        return command;
    }

    public static Command Outlines()
    {
        var names = new Argument<string[]>("outlines") { Description = "Their names or tags; all without any" };
        var command = new Command("outlines", "Check bare outlines, and paint them") { names, Options.Out };
        command.SetAction(given =>
        {
            var library = Read();
            var wanted = given.GetValue(names) ?? [];
            var outlines = library.Outlines.Where(outline => wanted.Length == 0 || wanted.Contains(outline.Name)
                || outline.Tags.Overlaps(wanted));
            var faults = LibraryCheck.OfOutlines(library).ToList();
            faults.ForEach(Console.WriteLine);
            Paint(given, "outlines", outlines.Select(outline => (outline.Name, LibraryCheck.Bare(outline))));
            return library.Faults.Count + faults.Count == 0 ? 0 : 1;
        });
        return command;
    }

    public static Command Check()
    {
        var command = new Command("check", "Try every outline and motif, and say what the library lacks");
        command.SetAction(_ =>
        {
            var library = Read();
            var trials = library.Motifs.ConvertAll(motif => new MotifTrial(library, motif));
            List<string> faults = [.. LibraryCheck.OfOutlines(library), .. LibraryCheck.OfMotifs(trials)];
            foreach (var line in trials.Select(trial => $"{trial}").Concat(faults).Concat(LibraryCheck.Lacks(library, Plan.Read())))
                Console.WriteLine(line);
            Console.WriteLine($"{library.Outlines.Count} outlines, {library.Motifs.Count} motifs");
            return library.Faults.Count + faults.Count == 0 ? 0 : 1;
        });
        return command;
    }

    static Library Read()
    {
        var library = Library.Read();
        library.Faults.ForEach(Console.WriteLine);
        return library;
    }

    static void WriteFiles(string folder, List<Candidate> boards)
    {
        foreach (var board in boards)
        {
            var name = $"{board.Recipe.Layout.Motif} on {board.Recipe.Layout.Outline} with {string.Join(", ", board.Facts.Elements)}";
            File.WriteAllText(Path.Combine(folder, $"{name}.json"), board.Level.GetJsonStr());
        }
    }

    static void Paint(ParseResult given, string name, IEnumerable<(string, N_LevelConfig)> boards)
    {
        using var sheet = new ContactSheet();
        foreach (var (i, page) in boards.Chunk(ContactSheet.Boards).Index())
            sheet.Write(Path.Combine(given.GetRequiredValue(Options.Out), $"{name}_{i + 1}.png"), name, page);
    }
}
