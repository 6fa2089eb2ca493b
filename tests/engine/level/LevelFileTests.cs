using System.IO.Compression;
using System.Text;

namespace Zintaro.Tests;

public class LevelFileTests
{
    const int Levels = 10_000;
    const string Base = """{"1":1000,"2":2000,"3":20,"3_1":-1,"3_2":-1,"4":5,"4_2":"0|30|30|0|30|10","5":2,"12":2}""";
    const string Smallest = """{"Id":1,"Col":2,"Row":1,"Base":{},"Target":[]""";

    [Fact]
    public void Random_levels_come_back_as_they_were_written()
    {
        using var test = new LevelWorld();
        var random = new Rng(7);
        for (var i = 0; i < Levels; i++)
        {
            var written = RandomLevel.Make(random, i).GetJsonStr();
            Assert.Equal(written, new N_LevelConfig(written).GetJsonStr());
        }
    }

    [Fact]
    public void A_damaged_file_loads_or_gives_one_line()
    {
        using var test = new LevelWorld();
        Errors.Expect("Load lev 1 failed!");
        var random = new Rng(11);
        string[] rubbish = ["-1", "99999999999", "1e300", "\"x\"", "null", "{}", "[]", "true", ",", "\"", "0.5", "-2147483648"];
        for (var i = 0; i < Levels; i++)
        {
            var text = RandomLevel.Make(random, i).GetJsonStr();
            for (var hits = random.Range(1, 4); hits > 0; hits--)
            {
                var at = random.Range(0, text.Length);
                var length = Math.Min(random.Range(0, 12), text.Length - at);
                text = random.Range(0, 8) == 0 ? text[..at] : text[..at] + rubbish[random.Range(0, rubbish.Length)] + text[(at + length)..];
            }

            test.Ship("Levels/lev_1.json", text);
            test.Lines.Clear();
            var level = LevelLoader.LoadLevelConfig(1);
            var lines = test.Lines.Where(line => line.Text.Contains("Load lev 1 failed!"));
            Assert.Equal(level is null ? 1 : 0, lines.Count());
        }
    }

    [Theory]
    [InlineData("")]
    [InlineData("[]")]
    [InlineData("""{"Id":1,"Col":10,"Row":9,"Base":{},"Target":[]}""")]
    [InlineData("""{"Id":1,"Col":9,"Row":21,"Base":{},"Target":[]}""")]
    [InlineData("""{"Id":1,"Col":9,"Row":9,"Base":{}}""")]
    [InlineData(Smallest + ""","idList2":"Nothing"}""")]
    [InlineData(Smallest + ""","ExValue":[25,25]}""")]
    [InlineData(Smallest + ""","DynamicList":[{"C":0,"R":0,"W":1,"H":1,"DT":2,"IT":1}]}""")]
    [InlineData(Smallest + ""","DynamicList":[{"C":0,"R":0,"W":1,"H":1,"DT":4,"IT":25,"TELID":1,"TLEOID":1,"TLEIID":1}]}""")]
    public void An_invalid_file_says_so(string text)
    {
        using var test = new LevelWorld();
        Assert.Throws<FormatException>(() => new N_LevelConfig(text));
    }

    [Theory]
    [InlineData("\"DT\":2,\"IT\":63,\"GSL\":3", true)]
    [InlineData("\"DT\":12,\"IT\":49,\"CI\":10,\"CN\":5", false)]
    public void Only_a_ghost_wall_needs_a_size_of_its_own(string settings, bool isValid)
    {
        using var test = new LevelWorld();
        Errors.Allow("Load lev 1 failed!");
        test.Ship("Levels/lev_1.json", Smallest + $$""","DynamicList":[{"C":0,"R":0,"W":0,"H":0,{{settings}}}]}""");
        Assert.Equal(isValid, LevelLoader.LoadLevelConfig(1) is not null);
    }

    [Fact]
    public void The_base_settings_read_as_documented()
    {
        using var test = new LevelWorld();
        var level = new N_LevelConfig($$"""{"Id":1,"Col":1,"Row":1,"Base":{{Base}},"Target":[]}""").baseConfig;
        Assert.Equal([0, 30, 30, 0, 30, 10], level.ProbabilityOfJewelDrop.Values);
        Assert.Equal([false, true, true, false, true, true], level.jewelCanBeDrop.Values);
        Assert.False(level.preSpawnLevel);
        Assert.Equal(levelDifficulty.easy, level.difficultyLevelGrade);

        var bare = new N_LevelConfig(Smallest + "}").baseConfig;
        Assert.Equal((0, 0, 0), (bare.score2Star, bare.score3Star, bare.easyMoves));
        Assert.Equal("20|20|20|20|20|0", bare.ProbabilityOfJewelToString());
    }

    [Fact]
    public void Old_extra_values_are_found_and_written_in_the_newest_layout()
    {
        using var test = new LevelWorld();
        // Layer 11, column 1, row 0, value 2 = 25 in the layout of version 0.
        var old = unchecked((int)((11u << 28) | (1u << 24) | (0u << 20) | (2u << 16) | 25u));
        var level = new N_LevelConfig(Smallest + $$""","ExValue":[{{old}}]}""");
        Assert.Equal(25, level.GetExValue(1, 0, itemDataType.gravity, 2));

        level.ModifyExValue(0, 0, itemDataType.gravity, 1, 3);
        var again = new N_LevelConfig(level.GetJsonStr());
        Assert.Equal((25, 3, -1), (again.GetExValue(1, 0, itemDataType.gravity, 2), again.GetExValue(0, 0, itemDataType.gravity, 1),
            again.GetExValue(1, 0, itemDataType.gravity, 1)));
    }

    [Fact]
    public void Targets_follow_from_the_board()
    {
        using var test = new LevelWorld();
        var level = new N_LevelConfig("""
            {"Id":1,"Col":2,"Row":2,"Base":{"7":9,"8":4},"idList0":[4,4,4,1],"idList1":[1770,1770,1770,1770],"idList2":[197,-1,-1,-1],
             "Target":[{"TT":10033,"TV":1}]}
            """);
        Assert.Equal(3, level.targetList[0].targetValue);
        Assert.Equal((0, 0), (level.baseConfig.bananaCount, level.baseConfig.bananaHaveMax));

        level.targetList.Add(new N_TargetConfig(10023, 6));
        level.CheckTarget();
        Assert.Equal(6, level.baseConfig.bananaCount);
    }

    [Fact]
    public void A_level_with_elements_that_the_catalogue_lacks_is_not_saved_over()
    {
        using var test = new LevelWorld();
        Errors.Expect("lev_1 is not saved");
        var level = new N_LevelConfig(Smallest + ""","idList2":[10,77777]}""");
        Assert.Equal("red", level.GetJewelColor(0, 0));
        Assert.Null(level.GetJewelColor(1, 0));
        Assert.False(level.SaveToFile("lev_1", test.World.Files.DataFolder));
        Assert.False(CommonFun.DeepClone(level, out _).SaveToFile("lev_1", test.World.Files.DataFolder));
        Assert.Empty(Directory.GetFiles(test.World.Files.DataFolder));
    }

    [Fact]
    public void The_tuning_beside_the_file_has_the_word_and_the_edited_level_comes_before_any_file()
    {
        using var test = new LevelWorld();
        test.Ship("Levels/lev_1.json", $$"""{"Id":1,"Col":1,"Row":1,"Base":{{Base}},"Target":[]}""");
        ConfigManagerHandle.Instance.levelPropertyConfMan_GetInfo = id => new(id, 11, 12, 13, 14, 15, levelDifficulty.hard);
        var settings = LevelLoader.LoadLevelConfig(1)!.baseConfig;
        Assert.Equal((11, 12, 13, 14, 15), (settings.score2Star, settings.score3Star, settings.easyMoves, settings.normalMoves, settings.hardMoves));
        Assert.Equal(levelDifficulty.hard, settings.difficultyLevelGrade);

        var edited = new N_LevelConfig(5, 3, 4);
        LevelLoader.SetEditingLevConfig(edited);
        Assert.Same(edited, LevelLoader.LoadLevelConfig(77));
        Assert.Equal((3, 4), (edited.visibleBox.width, edited.visibleBox.height));
    }

    [Fact]
    public void Devices_read_their_levels_from_one_file_and_scrambled()
    {
        using var test = new LevelWorld();
        test.Ship(BuildSettings.FileName, "levelKey=1,2,3,4,5,6,7,8,9,10,11,12,13,14,15");
        var packed = new MemoryStream();
        using (var all = new ZipArchive(packed, ZipArchiveMode.Create, leaveOpen: true))
        using (var level = all.CreateEntry("Assets/BuildTemp/Levels/lev_7.json").Open())
            level.Write(Encoding.UTF8.GetBytes(string.Concat((Smallest + "}").Select((letter, i) => (char)(letter + 1 + i % 15)))));
        test.World.Files.ReplaceContent(LevelLoader.LEVEL_AB_NAME, packed.ToArray());

        Assert.Equal(2, LevelLoader.LoadLevelConfig(7, LevelFormat.Bundle, binary: true)?.col);
        Errors.Expect("Load lev 8 failed!");
        Assert.Null(LevelLoader.LoadLevelConfig(8, LevelFormat.Bundle, binary: true));
    }

    [Theory]
    [InlineData(null)]
    [InlineData("no archive")]
    public void Without_that_file_no_level_is_found(string? file)
    {
        using var test = new LevelWorld();
        Errors.Expect("Failed to load AssetBundle!qvl.zip");
        Errors.Expect("Load lev 1 failed!");
        if (file is not null)
            test.Ship(LevelLoader.LEVEL_AB_NAME, file);
        Assert.Null(LevelLoader.LoadLevelConfig(1, LevelFormat.Bundle, binary: true));
    }

    [Theory]
    [InlineData(true, false, 1)]
    [InlineData(true, true, 0)]
    [InlineData(false, false, 0)]
    public void The_tuning_is_read_again_while_levels_are_drawn_up(bool isEditor, bool inEditor, int times)
    {
        using var test = new LevelWorld();
        Errors.Allow("Load lev 1 failed!");
        QvMapDataDelegate.Instance.getLevelWorkDir = () => test.World.Files.DataFolder;
        QvGameData.isEditor = isEditor;
        var heard = 0;
        EventSystem.Instance.RegisterEventHandle(EventNames.EVENT_LOAD_LEVEL_PROPERTY, (_, _) => heard++);
        LevelLoader.LoadLevelConfig(1, inEditor: inEditor);
        Assert.Equal(times, heard);
    }

    [Theory]
    [InlineData("../secret")]
    [InlineData("a/b")]
    [InlineData("..")]
    [InlineData("")]
    public void A_name_from_the_list_never_leads_out_of_the_folder(string name)
    {
        using var test = new LevelWorld();
        Errors.Expect("Load lev 1 failed!");
        test.Ship($"Levels/{name}.json", Smallest + "}");
        ConfigManagerHandle.Instance.levelResMan_GetLevelRes = _ => name;
        Assert.Null(LevelLoader.LoadLevelConfig(1));
    }
}
