/// <summary>The list of all boxes of hard levels. It opens where it was left.</summary>
public sealed class HardLevelMoreControl : Component
{
    public const string Window = "UI/LevelMap/HardLevelMore";

    const int showColumns = 3, showWight = 784, showHight = 264, Top = 16;
    const float ViewHeight = 3 * showHight;

    public ScrollView Scroll { get; private set; } = null!;

    public Frame Content => Scroll.Content;

    static TripleEngineData Player => TripleEngineData.instance;

    /// <summary>Lists these boxes in the place of those before.</summary>
    public void Show(IReadOnlyList<HardLevel> boxes)
    {
        const float cell = showWight / (float)showColumns;
        Content.Object.DestroyChildren();
        Content.Size = new Vector2(showWight, Top + (boxes.Count + showColumns - 1) / showColumns * showHight);
        foreach (var (i, box) in boxes.Index())
        {
            var entry = HardLevelMoreBoxBtnControl.On(Content.Object);
            var (row, column) = Math.DivRem(i, showColumns);
            var place = entry.Get<Frame>()!;
            place.Hold(Anchor.TopLeft, place.Size, new Vector2(column * cell + (cell - place.Size.X) / 2, -Top - row * showHight));
            entry.SetInfo(box);
        }

        Scroll.JumpTo(Player.HardLevelListPosY);
    }

    public void CloseWin() => Player.HardLevelListPosY = Scroll.Distance;

    protected override void OnStart() => Show([.. Player.GetHardLevelShowId().Select(id => Player.HardLevelDict[id]).OfType<HardLevel>()]);

    [Template(Window)]
    static void Furnish(SceneObject made)
    {
        var window = new WindowLayout(made);
        var list = made.Add<HardLevelMoreControl>();
        window.Popup.closeCallBack = _ => list.CloseWin();
        window.Spacing(gap: 20, above: 150, below: 66);
        window.Title("IDS_HARD_LEVELS");
        window.Head("header_hard_levels");
        list.Scroll = window.Scroll(ViewHeight);
        window.CloseButton();
    }
}
