/// <summary>One award of a chest, in a list of what the chest holds.</summary>
public sealed class StarAwardItemControl : Component
{
    ItemIconControl _icon = null!;

    public static StarAwardItemControl On(SceneObject parent, float size)
    {
        var icon = ItemIconControl.On(parent, size);
        return icon.Object.Add<StarAwardItemControl>(item => item._icon = icon);
    }

    public void SetInfoX(int id, int num, bool showBg, bool showEffect)
    {
        _icon.SetInfo(new GameItemConf(id, num, 0), showBg, showNum: true);
        _icon.tailEffect.Active = showEffect;
    }
}
