namespace VoZurovaRevevo.Triple;

/// <summary>Draws a number after each idle loop of an egg, by which its states may choose another move.</summary>
public sealed class fruitAniController : Component
{
    const string Idle = "FruitIdle1", Drawn = "randomint";

    /// <summary>Numbers are drawn below the first; the second leads to no other move.</summary>
    const int Limit = 100, Neutral = 50;

    public StatePlayer? anim { get; private set; }

    /// <summary>The idle loops since the last other move.</summary>
    public int IdleResetTimes { get; private set; }

    protected override void OnStart() => anim = Get<StatePlayer>();

    protected override void OnStep()
    {
        if (anim is { State: Idle } && anim.Progress >= IdleResetTimes + 1)
        {
            anim.SetInteger(Drawn, World.Sparkle.Range(1, Limit));
            IdleResetTimes++;
        }
        else if (anim is { State: not Idle } && IdleResetTimes > 0)
        {
            anim.SetInteger(Drawn, Neutral);
            IdleResetTimes = 0;
        }
    }
}
