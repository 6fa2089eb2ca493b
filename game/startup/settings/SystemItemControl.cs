/// <summary>A booster with its number, for which the settings window shows the description.</summary>
public sealed class SystemItemControl : Component
{
    public const string Key = "UI/Setting/SystemItem";

    public propsType id { get; private set; }
    public Image ItemBg { get; private set; } = null!;
    public Label ItemNum { get; private set; } = null!;
    public SceneObject IconObj { get; private set; } = null!;

    public void SetInfo(propsType id, Sprite? sprite, int num)
    {
        IconObj.Active = true;
        this.id = id;
        ItemBg.Sprite = sprite;
        ItemNum.Text = $"x{num}";
    }

    public void Click() => World.Scenes.Find(UISettingsPopup.ObjectName)?.Get<UISettingsPopup>()?.itemiconclick((int)id, Object);

    [Template(Key)]
    static void Furnish(SceneObject made)
    {
        const float size = 150, pictureSize = 114, countSize = 40;
        made.Add<Frame>().Size = new Vector2(size);
        var item = made.Add<SystemItemControl>();
        Layout.PictureOn(made, "slot", Anchor.Center, size);
        item.ItemBg = Layout.PictureOn(made, "booster_hammer", Anchor.Center, pictureSize);
        item.IconObj = item.ItemBg.Object;
        item.IconObj.Active = false;
        item.ItemNum = Layout.TextOn(item.IconObj, "", countSize, Letterings.OnPicture);
        item.ItemNum.Frame.Hold(Anchor.BottomRight, new Vector2(90, 56), new Vector2(24, -24));
        Layout.Pressable(made, item.Click);
    }
}
