namespace Zintaro.Tests;

public class TextTests
{
    [Theory]
    [InlineData(45, "00:45")]
    [InlineData(545, "09:05")]
    [InlineData(3600, "01:00")]
    [InlineData(40000, "11:06")]
    [InlineData(86400, "2d")]
    public void The_rest_of_a_time_is_short(int seconds, string text)
    {
        using var player = new Player();
        Localization.Set("en", new Dictionary<string, string> { ["IDS_COMMON_COLLECTACTIVITY_1"] = "{0}d" });
        Assert.Equal(text, TripleGameData.ChangeTimeToString(seconds));
    }

    [Theory]
    [InlineData("Tzh-Hans", "TzhHans")]
    [InlineData("Korean", "Korean")]
    [InlineData("Elvish", "En")]
    public void Players_without_a_name_get_one_of_their_language(string language, string list)
    {
        using var player = new Player(store => store.Set(PrefsWrap.LANGUAGE_KEY, language));
        Assert.Contains(TripleGameData.GetInitialName(), ConfigManager.Instance.playerNameConfManConfMan.GetInfo(list)!.awardItemList);
    }
}
