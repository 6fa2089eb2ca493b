using System.Reflection;
using System.Text;

namespace Zintaro.Platform;

/// <summary>Runs the rules of all projects on the shipped files.</summary>
public static class ContentCheck
{
    /// <summary>Checks the files beside this program, in a world made for it, and gives what is wrong.</summary>
    public static IReadOnlyList<Fault> Run()
    {
        using var world = new World();
        if (new ContentGuard(world.Files.ContentFolder).CheckAll() is [_, ..] damaged)
            return [.. damaged.Select(fault => fault with { Sentence = $"the file {fault.Sentence}" })];

        var list = world.Files.ReadContent(ContentSources.ListName)!;
        var storeys = Directory.EnumerateFiles(AppContext.BaseDirectory, "Zintaro*.dll").Select(Assembly.LoadFrom);
        var sources = new ContentSources(Encoding.UTF8.GetString(list));
        var faults = RulesIn(storeys).SelectMany(rule => Hold(rule, sources)).ToList();
        faults.AddRange(world.Log.Faults.Select(line => new Fault(ContentSources.ListName, 0, line.Text)));
        return faults;
    }

    static IEnumerable<Type> RulesIn(IEnumerable<Assembly> storeys) => storeys
        .SelectMany(storey => storey.GetTypes())
        .Where(type => type.IsAssignableTo(typeof(IContentRule)) && !type.IsAbstract)
        .OrderBy(type => type.FullName, StringComparer.Ordinal);

    /// <summary>A rule that stumbles over a file has found a fault as well.</summary>
    static List<Fault> Hold(Type rule, ContentSources sources)
    {
        var faults = new List<Fault>();
        try
        {
            faults.AddRange(((IContentRule)Activator.CreateInstance(rule)!).Check(sources));
        }
        catch (Exception e)
        {
            faults.Add(new Fault(rule.Name, 0, $"{e.GetType().Name}: {e.Message}"));
        }

        return faults;
    }
}
