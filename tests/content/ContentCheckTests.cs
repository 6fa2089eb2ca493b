using System.Text;
using Zintaro.Content;

namespace Zintaro.Tests;

public class ContentCheckTests
{
    [Theory]
    [InlineData("ID:i32\n1\n2\n\n# note\n3\n", 2, 6)]
    [InlineData("# note\nID:text\n\"a\nb\"\nc\n", 1, 5)]
    public void A_fault_in_a_row_names_the_line_of_its_source(string csv, int row, int line)
    {
        var rows = ContentSources.Places([.. TableCompiler.Read(csv, "content/tables/GameData/T.csv").Rows.Select(r => (r.Sheet, r.Line))]);
        var sources = new ContentSources($"GameData/T.data\tcontent/tables/GameData/T.csv\tkey\t{rows}\n");

        Assert.Equal($"content/tables/GameData/T.csv({line}): error: is wrong", sources.InRow("GameData/T.data", row, "is wrong").ToString());
    }

    [Fact]
    public void A_rule_reads_a_table_that_was_never_packed()
    {
        using var test = new TestWorld();
        test.World.Files.ReplaceContent("Data/Greeting.txt", Encoding.UTF8.GetBytes("hello"));

        Assert.Equal("hello", Encoding.UTF8.GetString(test.World.Files.ReadContent("Data/Greeting.txt")!));
    }
}
