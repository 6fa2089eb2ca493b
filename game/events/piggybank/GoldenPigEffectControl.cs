/// <summary>Shows the coins that a win has put into the piggy bank, and hides itself afterwards. It has no look yet.</summary>
public sealed class GoldenPigEffectControl : Component
{
    public void UpdateCoinEffect(int coins) => Object.Active = false;
}
