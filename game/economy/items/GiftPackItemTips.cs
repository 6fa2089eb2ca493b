using System.Numerics;

/// <summary>A small panel that lists what a gift pack holds.</summary>
public sealed class GiftPackItemTips : Component
{
    public const string Key = "giftPackItemTip";

    /// <summary>The items of a long list are smaller, so that the tip stays within a window.</summary>
    const float ItemScale = 0.5f, WidestRow = 780, Gap = 8;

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
        awards ??= [];
        var scale = Math.Min(ItemScale, ((WidestRow + Gap) / awards.Count - Gap) / ItemControl.Size);
        foreach (var award in awards)
        {
            var cell = new SceneObject("cell", itemRoot);
            cell.Add<Frame>().Size = new Vector2(ItemControl.Size * scale);
            var view = SceneObject.From(World.Templates.Find(ItemControl.Key), cell)!;
            (view.LocalPosition, view.LocalScale) = (Vector3.Zero, new Vector2(scale));
            view.Get<ItemControl>()!.Init(award);
        }
    }

    /// <summary>Gives it a tail, which points down so far right of its middle.</summary>
    public void PointAt(float x) => new Layout(Object, 0).At(Anchor.Bottom, new Vector2(x, -32)).Picture("tip_arrow").Object.LocalRotation = 180;

    [Template(Key)]
    static void Furnish(SceneObject made)
    {
        made.Add<Image>(panel => panel.Sprite = PictureNames.Find("tip_panel"));
        made.Add<Row>(row => (row.Gap, row.Padding) = (Gap, new Vector4(30, 40, 30, 24)));
        made.Add<GiftPackItemTips>().itemRoot = made;
    }
}
