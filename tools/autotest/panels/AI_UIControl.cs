namespace ZintaroTools;

/// <summary>A tester's dialog: edits the values of the <see cref="AiManager"/>, starts the map's test run, and mails its log.</summary>
public sealed partial class AI_UIControl : Component
{
    const string MailSubject = "关卡测试";

    public SettingField LevelStartText { get; } = new("First level", static ai => ai.LevelStart);
    public SettingField LevelEndText { get; } = new("Last level", static ai => ai.LevelEnd);
    public SettingField LevelLoopText { get; } = new("Passes over the range", static ai => ai.LevelLoop);
    public SettingField LevelFailText { get; } = new("Failures before the next level", static ai => ai.LevelFail);

    public SettingField[] MatchTypeTextList { get; } =
    [
        new("Five in a row", static ai => ai.MatchType1),
        new("L or T shape", static ai => ai.MatchType2),
        new("Four in a row", static ai => ai.MatchType3),
        new("Beside a special", static ai => ai.MatchType4),
        new("Two specials", static ai => ai.MatchType5),
        new("Three in a row", static ai => ai.MatchType6),
    ];

    public SettingField[] MatchTypeFindText { get; } =
    [
        new("Five in a row", static ai => ai.MatchTypeFind1),
        new("L or T shape", static ai => ai.MatchTypeFind2),
        new("Four in a row", static ai => ai.MatchTypeFind3),
        new("Beside a special", static ai => ai.MatchTypeFind4),
        new("Two specials", static ai => ai.MatchTypeFind5),
        new("Three in a row", static ai => ai.MatchTypeFind6),
    ];

    public SettingField[] Threshold { get; } =
    [
        new("N", static ai => ai.ThresholdN),
        new("M", static ai => ai.ThresholdM),
        new("Search", static ai => ai.ThresholdFind),
    ];

    /// <summary>The help is shown while this is active.</summary>
    public SceneObject HelpWin { get; private set; } = null!;

    SettingField[] LevelFields => field ??= [LevelStartText, LevelEndText, LevelLoopText, LevelFailText];

    public void Save_LevelBase() => Save(LevelFields);

    public void Save_MatchType() => Save(MatchTypeTextList);

    public void Save_MatchTypeFind() => Save(MatchTypeFindText);

    public void Save_Threshold() => Save(Threshold);

    /// <summary>Starts the test run with the values that are saved, if the map is open.</summary>
    public void StartTest()
    {
        Log.Info("开始测试.....");
        World.Scenes.Find(nameof(MapScene))?.Get<MapScene>()?.OnClick_AILevel();
        Close_Win();
    }

    /// <summary>Begins a mail with the log of the test run, if there is one.</summary>
    public void GetTestData()
    {
        if (BuildSettings.Instance.QaMail is not { } mailbox || !File.Exists(LevelLog.TestRun.Path))
            return;
        var log = FileIO.LoadData(LevelLog.TestRun.Path);
        World.Device.Open($"mailto:{mailbox}?subject={Uri.EscapeDataString(MailSubject)}&body={Uri.EscapeDataString(log)}");
    }

    public void Help_Win_Show() => HelpWin.Active = true;

    public void Help_Win_Hide() => HelpWin.Active = false;

    public void Close_Win() => Object.Destroy();

    protected override void OnStart()
    {
        foreach (var input in (SettingField[])[.. LevelFields, .. MatchTypeTextList, .. MatchTypeFindText, .. Threshold])
            input.Load();
    }

    static void Save(SettingField[] fields) => Array.ForEach(fields, static input => input.Save());
}
