/// <summary>Writes the player's lives for the tower into the label of its object.</summary>
public sealed class GoldLifeDisplay : Component
{
    public void UpdateLife() => Get<Label>()!.Text = $"{Configure.instance.goldLife}";
}
