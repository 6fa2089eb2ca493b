namespace VoZurovaRevevo.Triple;

/// <summary>Starts any one of the states "Rocket0", "Rocket1" and so on.</summary>
public sealed class RocketControl : Component
{
    public StatePlayer? RocketAni { get; set; }

    /// <summary>How many such states there are.</summary>
    public int RandomAniMax { get; set; } = 2;

    protected override void OnStart() => RocketAni?.Play($"Rocket{World.Sparkle.Range(0, RandomAniMax)}");
}
