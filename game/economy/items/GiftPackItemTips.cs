using System.Numerics;

/// <summary>A small panel that lists what a gift pack holds.</summary>
public sealed class GiftPackItemTips : Component
{
    public const string Key = "giftPackItemTip";

    const float ItemScale = 0.5f;

    public SceneObject itemRoot { get; private set; } = null!;

    public static GiftPackItemTips Show(IReadOnlyList<GameItemConf>? awards, SceneObject parent, Vector3 localPosition)
    {
        var tips = SceneObject.From(parent.World.Templates.Find(Key), parent)!.Get<GiftPackItemTips>()!;
        tips.Object.LocalPosition = localPosition;
        tips.UpdateItem(awards);
        return tips;
    }

    public void UpdateItem(IReadOnlyList<GameItemConf>? awards)
    {
        foreach (var award in awards ?? [])
        {
            var cell = new SceneObject("cell", itemRoot);
            cell.Add<Frame>().Size = new Vector2(ItemControl.Size * ItemScale);
            var view = SceneObject.From(World.Templates.Find(ItemControl.Key), cell)!;
            (view.LocalPosition, view.LocalScale) = (Vector3.Zero, new Vector2(ItemScale));
            view.Get<ItemControl>()!.Init(award);
        }
    }

    [Template(Key)]
    static void Furnish(SceneObject made)
    {
        made.Add<Image>(panel => panel.Sprite = PictureNames.Find("panel_dark"));
        made.Add<Row>(row => (row.Gap, row.Padding) = (8, new Vector4(52, 60, 52, 44)));
        made.Add<GiftPackItemTips>().itemRoot = made;
    }
}
