namespace Zintaro.Tests;

public class BoardTextTests
{
    /// <summary>It is drawn as -, and nothing can lie in it.</summary>
    const int Hole = 1;

    [Fact]
    public void Every_element_is_written_as_it_is_read()
    {
        using var test = new TestWorld();
        ItemConfigsLoader.Install();
        var placeable = N_ItemConfigs.Instance.itemCofingDict.Values.Where(record => record is { isPlaceHolder: false, dataType: not itemDataType.target });
        var texts = placeable.Where(record => record.dataType != itemDataType.jumperline && record.id != Hole).Select(record => $"{record.id}")
            .Concat(["250 v1=5", "295 FTC=2", "320 CI=140 CN=4 size=2x3", "2000 GSD=3 GSL=2", "230 line=2>^<", "133 drops=128,194"]);
        foreach (var text in texts)
        {
            var level = BoardText.Read(BoardText.Draw(6, 6, (_, _) => '.') + "\n\ntargets: Crate 2, red 30");
            var plain = level.GetJsonStr();
            new ElementText(text).Put(level, 2, 2);
            Assert.True(text is "4" or "105" or "1401" || level.GetJsonStr() != plain, text);
            Assert.Equal($"{text} {level.GetJsonStr()}", $"{text} {BoardText.Read(BoardText.Write(level)).GetJsonStr()}");
        }
    }

    [Fact]
    public void A_legend_gives_elements_their_settings_and_all_their_cells()
    {
        using var test = new TestWorld();
        ItemConfigsLoader.Install();
        var level = new N_LevelConfig(BoardText.Read("""
            + + . .
            K + S +

            legend:
            K 250 v1=5
            S 2000 GSD=3 GSL=1
            """).GetJsonStr());
        Assert.Equal(5, level.GetExValue(0, 0, itemDataType.middileJewel, 1));
        Assert.Equal([251, 2002], new[] { (1, 1), (3, 0) }.Select(cell => level.GetItemConfigInGird(itemDataType.middileJewel, cell.Item1, cell.Item2)!.id));
        Assert.Equal(1, ((GluttonousSnakeItemConf)level.GetItemConfigInGird(itemDataType.middileJewel, 2, 0)!.dynamicValue!).length);
        Assert.Throws<FormatException>(() => new ElementText("295 GSL=1").Put(level, 0, 0));
    }
}
