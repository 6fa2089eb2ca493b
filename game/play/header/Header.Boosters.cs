/// <content>The booster that is armed.</content>
public sealed partial class Header
{
    public SceneObject? MaskBgObj { get; private set; }

    public void ActivateBooster(string boosterName)
    {
    }

    public void CancelBoosters(string UseItem)
    {
    }
}
