namespace Zintaro.Tests;

public class LocalizationTests
{
    const string Key = "IDS_COMMON_OUT_WIN_4";

    [Fact]
    public void ANewPlayerHearsTheLanguageOfTheSystem()
    {
        using var test = new TestWorld();
        test.World.Device.Language = "Polish";
        Assert.Equal("Play", Localization.Get("Play"));
        Assert.Equal("", Localization.mLanguage);

        Localization.Get(Key);
        Assert.Equal(("Polish", "Polish"), (PrefsWrap.GetLanguage(), Localization.mLanguage));
        Errors.Expect("There is no text \"IDS_NOBODY_WROTE_THIS\"");
        Assert.Equal("IDS_NOBODY_WROTE_THIS", Localization.Get("IDS_NOBODY_WROTE_THIS"));
    }

    [Fact]
    public void ATextForTheOwnWindowComesFirst()
    {
        using var test = new TestWorld();
        Localization.Set("en", new() { ["IDS_A"] = "a", ["IDS_A Mobile"] = "b" });
        Assert.Equal("b", Localization.Get("IDS_A"));
    }

    [Theory]
    [InlineData("../../etc/passwd")]
    [InlineData("Klingon")]
    public void AnUnknownChoiceIsEnglishAndStays(string stored)
    {
        using var test = new TestWorld();
        PrefsWrap.SetLanguage(stored);
        Assert.Equal("Quit", Localization.Get(Key));
        Assert.Equal(stored, PrefsWrap.GetLanguage());
    }

    [Fact]
    public void ALanguageThatCantBeReadChangesNothing()
    {
        using var test = new TestWorld();
        Localization.SwitchLanguage("Germany");
        var told = 0;
        LocalizationManager.OnLocalize += () => told++;
        Localization.SwitchLanguage("Klingon");
        Assert.Equal(("Beenden", "Germany", 0), (Localization.Get(Key), PrefsWrap.GetLanguage(), told));
        Localization.SwitchLanguage("Spain");
        Assert.Equal(("Salir", "Spain", 1), (Localization.Get(Key), PrefsWrap.GetLanguage(), told));
    }

    [Fact]
    public void WithoutAnyFileTheKeysAreShownAndNothingIsReadAgain()
    {
        using var world = new World(new WorldOptions { ContentFolder = Path.GetTempPath() });
        Assert.Equal(Key, Localization.Get(Key));
        world.Log.Written += line => Assert.Fail(line.Text);
        Assert.Equal(Key, Localization.Get(Key));
    }

    [Fact]
    public void TheChoiceIsMarkedAndEveryTextFollows()
    {
        using var screen = new WindowScreen("en");
        var quit = screen.Open("UI/Out/Out");
        var languages = screen.Open("UI/Setting/Language").Get<LanguageControl>()!;
        Assert.Equal([0], Marked(languages));

        screen.Click(languages.ChooseBtn[4]!);
        Assert.Equal([4], Marked(languages));
        Assert.Contains(quit.Object.GetAllBelow<Label>(), label => label.Text == "Beenden");

        languages.Get<UiLocalization>()!.ChangeVietnamese();
        Assert.Equal([0], Marked(languages));
    }

    [Fact]
    public void ATextKnowsItsSizeInEachLanguage()
    {
        using var screen = new WindowScreen("Germany");
        var text = new SceneObject("text", screen.Canvas.Object).Add<LocalizationText>(label =>
        {
            label.KeyString = Key;
            label.FontSizeReal = 40;
            label.FontSizeGermany = 30;
        });
        Assert.Equal(("Beenden", 30f), (text.Text, text.Size));
        text.Text = "ignored";
        Localization.SwitchLanguage("en");
        Assert.Equal(("Quit", 40f), (text.Text, text.Size));
        text.IsOpenLocalize = false;
        text.Text = "mine";
        Localization.SwitchLanguage("Spain");
        Assert.Equal("mine", text.Text);
    }

    [Fact]
    public void AHiddenTextTakesUpTheLanguageWhenItIsShown()
    {
        using var screen = new WindowScreen("en");
        var text = new SceneObject("text", screen.Canvas.Object).Add<LocalizationText>(label => label.KeyString = Key);
        text.Object.Active = false;
        Localization.SwitchLanguage("Germany");
        Assert.Equal("Quit", text.Text);
        text.Object.Active = true;
        Assert.Equal("Beenden", text.Text);
    }

    static List<int> Marked(LanguageControl languages) =>
        [.. languages.ChooseBtn.Index().Where(choice => choice.Item?.Child("Image (1)")!.IsActive == true).Select(choice => choice.Index)];
}
