namespace VoZurovaRevevo.Triple;

/// <summary>One reason why the turn can't end. To dispose of it lets go.</summary>
public sealed class TurnHold : IDisposable
{
    readonly Turn _turn;
    readonly Component? _owner;

    internal TurnHold(Turn turn, string who, Holding what, Component? owner)
    {
        (_turn, Who, What, _owner) = (turn, who, what, owner);
        Since = World.Current.Clock.Now;
    }

    public string Who { get; }

    public Holding What { get; }

    internal double Since { get; }

    internal bool IsOver { get; set; }

    internal bool IsOrphan => _owner is { IsDestroyed: true };

    public void Dispose() => _turn.LetGo(this);
}
