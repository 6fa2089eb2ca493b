using System.Text;
using VoZurovaRevevo;
using VoZurovaRevevo.Triple;
using Zintaro.Platform;
using static VoZurovaRevevo.GameEnum;

namespace Zintaro.Tests;

public class LevelsRuleTests
{
    [Theory]
    [InlineData(". .\n. .", "red 5", null)]
    [InlineData(". - .\n- . -\n. . .\n- - -\n. . .", "red 5", "no piece can reach the cell 1,0")]
    [InlineData(". .\n. .\n\ngravity:\n^ >\n< v", "red 5", "no piece can reach the cell 0,0")]
    [InlineData(". .\n. .\n. .\n\ngravity:\n. .\n. >\n. .", "red 5", "the pieces of the cell 0,1 are drawn to two sides")]
    [InlineData(". .\n. .", "orange 5", "the level can't give 5 for the target orange")]
    [InlineData("c .\n. .", "Crate 2", "the level can't give 2 for the target Crate")]
    [InlineData("c c\n. .", "Crate 2", null)]
    [InlineData(". .\n. .", "", "it asks for nothing")]
    public void A_level_that_can_not_be_played_is_found(string board, string target, string? sentence)
    {
        using var test = new LevelWorld();
        var level = BoardText.Read(board);
        if (target.Split(' ') is [var name, var count])
            level.targetList.Add(new N_TargetConfig(GameDefine.TARGET_ID_OFFSET + (int)Enum.Parse<TargetType>(name), int.Parse(count)));
        var faults = Faults(test, level.GetJsonStr());
        if (sentence is null)
            Assert.Empty(faults);
        else
            Assert.Contains(sentence, faults);
    }

    [Theory]
    [InlineData("\"Id\":1", "\"Id\":2", "it is level 2 and listed as 1")]
    [InlineData("\"Col\":2", "\"Col\": 2", "saving it would change the file; the editor writes it anew")]
    [InlineData("105", "77777", "it holds elements that the catalogue lacks")]
    [InlineData("\"Col\":2", "\"Col\":12", "A level can't have 12 x 2 cells.")]
    public void A_damaged_file_is_found(string part, string instead, string sentence)
    {
        using var test = new LevelWorld();
        var level = BoardText.Read(". .\n. .");
        level.targetList.Add(new N_TargetConfig(10005, 5));
        Assert.Contains(sentence, Faults(test, level.GetJsonStr().Replace(part, instead)));
    }

    /// <summary>The swaps that the first lessons ask for: what moves, where to, and what it then matches.</summary>
    [Theory]
    [InlineData(1, "4,5", "3,5", "3,4 3,3")]
    [InlineData(2, "4,5", "4,4", "2,4 3,4 5,4 3,3 5,3")]
    [InlineData(3, "3,4", "4,4", "4,5 4,6 5,4 6,4 3,3 2,3")]
    [InlineData(4, "5,3", "4,3", "3,3 3,4 4,4 5,2 6,2")]
    [InlineData(5, "5,5", "4,5", "4,7 4,6 4,4 4,3")]
    [InlineData(6, "4,6", "4,5", "3,5 5,5")]
    [InlineData(9, "4,6", "4,4", "3,4 5,4")]
    [InlineData(11, "4,5", "4,4", "3,4 5,4")]
    [InlineData(11, "4,4", "4,5", "3,5 5,5")]
    [InlineData(21, "1,3", "1,4", "2,4 3,4")]
    [InlineData(25, "4,7", "4,6", "2,6 3,6 5,6 6,6")]
    [InlineData(25, "4,6", "4,7", "2,7 3,7 5,7 6,7")]
    [InlineData(26, "2,6", "3,6", "3,7 3,5")]
    [InlineData(31, "4,6", "4,5", "3,5 5,5 6,5")]
    [InlineData(35, "5,8", "4,8", "4,7 4,6")]
    public void The_first_lessons_find_their_jewels(int id, string moved, string to, string matched)
    {
        using var test = new LevelWorld();
        var level = LevelLoader.LoadLevelConfig(id)!;
        var color = ColorAt(moved);
        Assert.NotEmpty(color);
        Assert.All(matched.Split(' '), cell => Assert.Equal(color, ColorAt(cell)));
        Assert.NotEqual(color, ColorAt(to));

        string ColorAt(string cell)
        {
            var place = cell.Split(',');
            return level.GetJewelColor(int.Parse(place[0]), int.Parse(place[1]))!;
        }
    }

    static IEnumerable<string> Faults(LevelWorld test, string level)
    {
        test.Ship("Levels/lev_res.txt", "1\tlev_1\n");
        test.Ship("Levels/level_property.txt", "1\t1000\t2000\t60\t-1\t-1\t0\n");
        test.World.Files.ReplaceContent("Levels/lev_1.json", Encoding.UTF8.GetBytes(level));
        return [.. new LevelsRule().Check(new ContentSources("")).Select(fault => fault.Sentence)];
    }
}
