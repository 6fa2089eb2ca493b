using System.Diagnostics;
using System.Reflection;

namespace Zintaro.Tests;

public class BuildTests
{
    /// <summary>The build packs sources with a faulty row and has a copy of the finished program check them.</summary>
    [Fact]
    public void A_fault_in_a_table_fails_the_build_and_names_its_line()
    {
        var folder = Directory.CreateTempSubdirectory("zintaro-").FullName;
        try
        {
            var sources = Path.Combine(folder, "content");
            var program = Path.Combine(folder, "program");
            Copy(Path.Combine(Known("Root"), "content"), sources);
            Copy(Known("Program"), program);
            var sheet = Path.Combine(sources, "tables/GameData/GoldShop.csv");
            var lines = File.ReadAllLines(sheet);
            var row = Array.FindIndex(lines, line => line.StartsWith("28,"));
            lines[row] = lines[row].Replace("28,", "27,");
            File.WriteAllLines(sheet, lines);

            var (packs, packing) = Build("content/Content.csproj", "PackContent", $"ContentSources={sources}", $"PackedContent={program}/content/");
            Assert.True(packs == 0, packing);
            var (checks, said) = Build("desktop/Desktop.csproj", "CheckContent", $"TargetPath={program}/Zintaro.dll", $"IntermediateOutputPath={folder}/");
            Assert.NotEqual(0, checks);
            Assert.Contains($"content/tables/GameData/GoldShop.csv({row + 1}): error : An item with the same key has already been added. Key: 27", said);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    static (int Code, string Said) Build(string project, string target, params string[] properties)
    {
        using var build = Process.Start(new ProcessStartInfo("dotnet",
            ["msbuild", Path.Combine(Known("Root"), project), $"-t:{target}", "-nologo", "-nodeReuse:false", .. properties.Select(property => "-p:" + property)])
        {
            RedirectStandardOutput = true,
        })!;
        var said = build.StandardOutput.ReadToEnd();
        build.WaitForExit();
        return (build.ExitCode, said);
    }

    static void Copy(string from, string to)
    {
        foreach (var file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }

    internal static string Known(string name) => typeof(BuildTests).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().First(known => known.Key == name).Value!;
}
