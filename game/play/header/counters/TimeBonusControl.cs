/// <summary>Tells how many moves a bonus is worth.</summary>
public sealed class TimeBonusControl : Component
{
    public int AddMove { get; set; } = 5;
}
