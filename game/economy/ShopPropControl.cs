/// <summary>The window that sells one booster. It has no template yet.</summary>
public sealed class ShopPropControl : Component
{
    /// <summary>Chooses the booster.</summary>
    public void UpdateItemIcon(GameEnum.propsType boosterId)
    {
    }

    public void UpdateCoin()
    {
    }
}
