namespace VoZurovaRevevo.Triple;

/// <summary>Keeps the clips of an object out of step with its neighbours', and shows the effects that they call: <c>call: 0 Show key</c>.</summary>
/// <remarks>A template adds it last, after whatever plays a state when it starts.</remarks>
sealed class ThrowerMotion : Component, IHearClips
{
    const float Slowest = 0.92f, Fastest = 1.08f;

    void IHearClips.OnClipCall(string name, string argument)
    {
        if (name == "Show")
            QvGameEffect.Show(argument, Position.X, Position.Y, color: Object.Tag);
    }

    protected override void OnStart()
    {
        var player = Get<StatePlayer>()!;
        player.Speed = float.Lerp(Slowest, Fastest, World.Sparkle.Value);
        if (player.State == player.Table?.First)
            player.Play(player.State, from: World.Sparkle.Value);
    }
}
