using System.Numerics;

/// <summary>The map's button that opens the coin shop, with a red dot for what is free there.</summary>
public sealed class ShopBtnControl : Component
{
    public const string ObjectName = "shop";

    public SceneObject redBot { get; private set; } = null!;
    public Label numText { get; private set; } = null!;

    /// <summary>Adds the button at a point of something else.</summary>
    public static ShopBtnControl On(SceneObject parent, Vector2 anchor, Vector2 offset)
    {
        const float size = 140;
        var button = Layout.PictureOn(parent, "button_round", anchor, size, offset).Object;
        button.Name = ObjectName;
        Layout.PictureOn(button, "shop_purse", Anchor.Center, size, new Vector2(0, 10));
        Layout.Pressable(button, static () => ShopWinControl.Open());

        var control = button.Add<ShopBtnControl>();
        control.redBot = Layout.PictureOn(button, "badge", Anchor.TopRight, 58, new Vector2(6)).Object;
        control.numText = Layout.TextOn(control.redBot, "", 32, Letterings.OnRed);
        control.numText.Frame.Fill();
        control.SetRedBot(0);
        return control;
    }

    public void SetRedBot(int count) => (redBot.Active, numText.Text) = (count > 0, $"{count}");
}
