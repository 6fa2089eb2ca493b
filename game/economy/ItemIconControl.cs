using System.Numerics;

/// <summary>Shows one item of an award or an offer.</summary>
public sealed class ItemIconControl : Component
{
    RewardView _view = null!;
    SceneObject _ground = null!;

    public GameItemConf? Item { get; private set; }

    /// <summary>Adds one to a part of a window. It shows something after <see cref="SetInfo"/>.</summary>
    public static ItemIconControl On(SceneObject parent, float size)
    {
        var made = new SceneObject("item", parent);
        made.Add<Frame>().Size = new Vector2(size);
        var icon = made.Add<ItemIconControl>();
        icon._ground = Layout.PictureOn(made, "award_dish", Anchor.Center, size).Object;
        icon._view = RewardView.On(made, RewardLook.Plain with { Size = size, PictureSize = size });
        icon._view.Picture.Frame.Offset = Vector2.Zero;
        return icon;
    }

    public void SetInfo(GameItemConf item, bool showBackground, bool showNumber)
    {
        Item = item;
        _view.Show(RewardFace.Of(item));
        (_ground.Active, _view.Amount.Object.Active) = (showBackground, showNumber);
    }
}
