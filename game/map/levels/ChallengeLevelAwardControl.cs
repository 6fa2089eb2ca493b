/// <summary>A tip beside a level that lists the awards of its challenge. A click anywhere closes it.</summary>
public sealed class ChallengeLevelAwardControl : Component
{
    public const string ObjectName = "ChallengeLevelAwardShow";

    const int Slots = 4;

    /// <summary>Set it to forget which challenge's award was taken last.</summary>
    public bool CleanData { get; set; }

    public bool IsShow { get; private set; }
    public SceneObject ShowItem { get; private set; } = null!;

    /// <summary>Lies unseen over the whole screen.</summary>
    public SceneObject CloseBtn { get; private set; } = null!;

    public ItemIconControl[] ItemList { get; private set; } = [];

    /// <summary>Adds one that sleeps.</summary>
    public static ChallengeLevelAwardControl On(SceneObject canvas)
    {
        var made = new SceneObject(ObjectName, canvas) { Active = false };
        var tip = made.Add<ChallengeLevelAwardControl>();
        tip.CloseBtn = new SceneObject("close", made);
        tip.CloseBtn.Add<Image>(cover => cover.Color = Color.Clear).Frame.Size = 4 * Canvas.Design;
        Layout.Pressable(tip.CloseBtn, tip.Hide);
        var strip = TreasureControl.On(made, Slots);
        tip.ShowItem = strip.Object;
        tip.ItemList = strip.ItemObj;
        return tip;
    }

    /// <summary>The slots keep what they hold, as <see cref="TripleEngineData.GetChallengeLevelAward"/> knows no award.</summary>
    public void init(int level) => Show();

    public void Show() => IsShow = ShowItem.Active = CloseBtn.Active = true;

    public void Hide() => IsShow = ShowItem.Active = CloseBtn.Active = false;

    protected override void OnStep()
    {
        if (!CleanData)
            return;
        CleanData = false;
        PrefsWrap.SetInt(Configure.string_challengeawardid, 0);
    }
}
