using System.Numerics;

/// <summary>A tip in the window of an event: a title, and the awards that wait in a chest.</summary>
public sealed class ItemTipsControl : Component
{
    public enum TipsDir { Up = 0, Down = 1 }

    public enum TipsType { snailRacing = 0, other = 1 }

    public const string SnailTip = "snailAwardTip";

    const int Slots = 8;
    const float IconSize = 104, IconSizeWithoutTitle = 150;

    public LocalizationText TipsText { get; private set; } = null!;
    public ItemIconControl[] itemIconList { get; private set; } = [];
    public Canvas CanvasObj { get; private set; } = null!;
    public SceneObject rootGo { get; private set; } = null!;
    public SceneObject arrowRecttrans { get; private set; } = null!;

    public IReadOnlyList<GameItemConf> tipItem { get; private set; } = [];
    public string titleStr { get; private set; } = "";
    public TipsDir tipsDir { get; private set; }
    public TipsType tipesType { get; private set; } = TipsType.other;
    public bool randomGold { get; private set; }

    /// <summary>Adds one that points down at the parent's middle, and lies above the window.</summary>
    public static ItemTipsControl On(SceneObject parent) => Furnish(new SceneObject("tip", parent), IconSize);

    public void SetTipInfo(string title, IReadOnlyList<GameItemConf> awards, TipsType type = TipsType.other, TipsDir dir = TipsDir.Up, bool randomGold = false)
    {
        (titleStr, tipItem, tipesType, tipsDir, this.randomGold) = (title, awards, type, dir, randomGold);
        UpdateUI();
    }

    /// <summary>A single award is not listed, unless it is random coins or that of a snail race.</summary>
    public void UpdateUI()
    {
        if (tipesType == TipsType.snailRacing)
            UpdateDir();
        var listed = tipItem.Count > 1 || randomGold || tipesType == TipsType.snailRacing ? tipItem.Count : 0;
        foreach (var (i, icon) in itemIconList.Index())
        {
            icon.Object.Active = i < listed;
            if (i < listed)
                icon.SetInfo(tipItem[i], showBg: false, showNum: true);
        }

        if (titleStr.Length > 0)
            (TipsText.IsOpenLocalize, TipsText.KeyString, TipsText.Text) = (true, titleStr, Localization.Get(titleStr));
    }

    public void UpdateDir()
    {
        var (arrow, flip, root) = tipsDir == TipsDir.Down ? (364.8f, 1, -512) : (78.5f, -1, 78);
        (arrowRecttrans.LocalPosition, arrowRecttrans.LocalScale) = (new Vector3(0, arrow, 0), new Vector2(1, flip));
        rootGo.LocalPosition = new Vector3(0, root, 0);
    }

    protected override void OnStart() => CanvasObj.Layer = Layers.UILayer;

    [Template(SnailTip)]
    static void FurnishForSnail(SceneObject made) => Furnish(made, IconSizeWithoutTitle).TipsText.Object.Active = false;

    static ItemTipsControl Furnish(SceneObject made, float iconSize)
    {
        const float middle = 221.4f;
        var tip = made.Add<ItemTipsControl>();
        tip.CanvasObj = made.Add<Canvas>(canvas => canvas.Order = 210);
        tip.rootGo = new SceneObject("root", made);

        // The arrow's two places lie on the panel's upper and lower edge.
        var panel = Layout.PictureOn(tip.rootGo, "tip_panel").Object;
        panel.GetOrAdd<Frame>().Hold(Anchor.Center, Vector2.Zero, new Vector2(0, middle));
        panel.Add<Column>(column => (column.Gap, column.Padding, column.Least) = (6, new Vector4(40, 36, 40, 24), new Vector2(360, 270)));
        var content = Layout.InTip(panel, 760);
        tip.TipsText = content.Text("", 40);
        var row = content.Row(gap: 16).Object;
        tip.itemIconList = [.. Enumerable.Range(0, Slots).Select(_ => ItemIconControl.On(row, iconSize))];
        tip.arrowRecttrans = new SceneObject("arrow", tip.rootGo);
        Layout.PictureOn(tip.arrowRecttrans, "tip_arrow");
        tip.UpdateDir();
        tip.UpdateUI();
        return tip;
    }
}
