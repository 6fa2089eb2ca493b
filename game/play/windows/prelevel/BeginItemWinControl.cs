/// <summary>The window in which start items fly onto the board. It has no template yet.</summary>
public sealed class BeginItemWinControl : Component
{
    public void UpdateItemIcon(GameEnum.propsType t, List<PropsTargetJewel> targetJewelList)
    {
    }

    public IEnumerator<Wait> PlayAction()
    {
        yield break;
    }

    public IEnumerator<Wait> PlayActionB(List<PropsTargetJewel> targetJewelList)
    {
        yield break;
    }
}
