using System.Text.Json;

namespace Zintaro.Tests;

public class CopyTests
{
    [Fact]
    public void Values_are_copied_for_a_player_who_signed_in()
    {
        using var player = new Player();
        var cloud = new Recorder();
        player.World.Set<ICloudDatabase>(cloud);
        Player.Data.SavePlayerCoin(250, false);
        Assert.Empty(cloud.Values);

        Player.Data.UserId = "U";
        Player.Data.SavePlayerCoin(300, false);
        Player.Data.SaveActivityIds("4");
        Player.Data.SaveLevelAwardStatistics(3);
        Player.Data.SaveLevelAwardStatistics(7);
        Player.Data.SaveLevelAwardStatistics(7);
        Player.Data.AdForItemGloveCount++;
        Player.Data.ItemsUpdate(propsType.glove, OutputType.ad, 2, time: 1);
        Assert.Equal(
            [
                ("messages/U/player_coin", 300),
                ("messages/U/activity_ids", "4"),
                ("messages/U/levelaward_statistics", "[3]"),
                ("messages/U/levelaward_statistics", "[3,7]"),
                ("messages/U/props_key_count_glove", 2),
                ("messages/U/props_key_last_time_glove", "60"),
            ],
            cloud.Values);
    }

    [Fact]
    public void The_save_text_holds_the_players_state()
    {
        using var player = new Player();
        Player.Data.SavePlayerCoin(250, false);
        Player.Data.SaveLevelAwardStatistics(3);
        Player.Boosters.SetPropsTime(propsType.glove, 90);
        Player.Data.appendInfoDict = dict => dict["season_name"] = "a \"b\"\\ü\n";

        var packed = Player.Data.GameInfoDataString();
        var json = ZipHelper.GZipDecompressString(TripleEngineData.UnBase64(packed));
        Assert.StartsWith("{\"first_pay\":\"0\",\"remove_ad\":\"0\",\"first_loading\":\"0\",\"player_coin\":\"250\",\"opened_level\":\"1\",", json);
        Assert.Contains("\"season_name\":\"a \\\"b\\\"\\\\\\u00fc\\n\",\"props_key_count_linePre\":0,\"props_key_last_time_linePre\":\"0\",", json);
        Assert.EndsWith(",\"level_statistics\":{\"1\":\"LevelStatisticsInfo\"},\"levelaward_statistics\":[3]}", json);
        Assert.Equal("90", JsonDocument.Parse(json).RootElement.GetProperty("props_key_last_time_glove").GetString());

        var read = TripleEngineData.ReadGameInfo(packed);
        Assert.Equal(("250", "90", 0), (read["player_coin"], read["props_key_last_time_glove"], read["props_key_count_glove"]));
    }

    [Theory]
    [InlineData("")]
    [InlineData("rubbish!")]
    [InlineData("cnViYmlzaA==")]
    [InlineData("Y25WaVltbHphQT09")]
    public void Rubbish_is_no_save_text(string text)
    {
        using var player = new Player();
        Errors.Expect("A save text can't be read");
        Assert.Empty(TripleEngineData.ReadGameInfo(text));
        Assert.Empty(TripleEngineData.ReadGameInfo(TripleEngineData.Base64(ZipHelper.GetStringByDataset(text + "[1"))));
    }

    [Fact]
    public void A_broken_letter_costs_only_its_own_entry()
    {
        using var player = new Player();
        Errors.Expect("An entry of a save text can't be read");
        const string json = "{\"a\":\"1\",\"season_name\":\"\\ud83d\",\"\\ud83d\":2,\"b\":3}";
        var read = TripleEngineData.ReadGameInfo(TripleEngineData.Base64(ZipHelper.GetStringByDataset(json)));
        Assert.Equal(("1", 3, 2), (read["a"], read["b"], read.Count));
    }

    [Fact]
    public void Boosters_are_read_from_a_save_text_with_gaps_and_rubbish()
    {
        using var player = new Player();
        foreach (var prop in Player.Boosters.propsDict.Values)
        {
            prop.count = 5;
            prop.lastTimeSec = 50;
        }

        EventSystem.Instance.PushSynchronizationEvent(EventNames.EVENT_TRIPLEGAMEDATA_RESETPROPS_DICT, new Dictionary<string, object>
        {
            ["props_key_count_glove"] = 2,
            ["props_key_last_time_glove"] = "90",
            ["props_key_count_reset"] = "many",
            ["props_key_last_time_reset"] = -4,
            ["props_key_time_hitOne"] = "2026/05/01 12:01:00",
            ["props_key_count_nothing"] = 8,
        });
        var types = new[] { propsType.glove, propsType.reset, propsType.hitOne, propsType.hitCross };
        Assert.Equal(
            [(2, 90), (5, 50), (5, 60), (5, 50)],
            types.Select(type => Player.Boosters.GetProp(type)!).Select(prop => (prop.count, prop.lastTimeSec)));
    }

    sealed class Recorder : ICloudDatabase
    {
        public List<(string, object)> Values { get; } = [];

        public void SetValue(string path, object value) => Values.Add((path, value));

        public void SetTree(string path, string json) => throw new NotSupportedException();

        public void GetTree(string path, Action<string?> done, Action failed) => throw new NotSupportedException();
    }
}
