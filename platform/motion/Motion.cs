namespace Zintaro.Platform;

/// <summary>All that moves by itself in a world: tweens first, then clips.</summary>
public sealed class Motion
{
    readonly World _world;
    readonly List<Tween?> _tweens = [];
    readonly List<Playback?> _players = [];

    internal Motion(World world) => _world = world;

    /// <summary>The tweens that run or wait for their time.</summary>
    public int Count => _tweens.Count;

    internal Clock Clock => _world.Clock;
    internal Rng Sparkle => _world.Sparkle;

    /// <summary>Leads a number from one value to another: a volume, a count, anything that <paramref name="set"/> takes.</summary>
    public Tween Change(float from, float to, float seconds, Action<float> set, SceneObject? owner = null) =>
        new NumberTween(this, owner, from, to, seconds, set);

    /// <summary>Begins a sequence, which ends with <paramref name="owner"/> if it has one.</summary>
    public Sequence Sequence(SceneObject? owner = null) => new(this, owner);

    /// <summary>Stops all tweens that <paramref name="owner"/> has.</summary>
    public void Stop(SceneObject owner)
    {
        for (var i = 0; i < _tweens.Count; i++)
            if (_tweens[i] is { } tween && tween.Owner == owner)
                tween.Stop();
    }

    internal void Add(Tween tween) => _tweens.Add(tween);

    /// <summary>Has a tween advance after all others, so that it starts from where they end.</summary>
    internal void ToLast(Tween tween)
    {
        _tweens[_tweens.LastIndexOf(tween)] = null;
        _tweens.Add(tween);
    }

    internal void Add(Playback player) => _players.Add(player);

    internal void Remove(Playback player)
    {
        var at = _players.IndexOf(player);
        if (at >= 0)
            _players[at] = null;
    }

    internal void Advance()
    {
        AdvanceTweens();
        AdvancePlayers();
    }

    void AdvanceTweens()
    {
        // Things are shown where they are at the end of the step. So a tween is done before a wait of the same length is over.
        var now = Clock.Now + Clock.StepTime;
        var unscaledNow = Clock.UnscaledNow + Clock.StepTime;
        var count = _tweens.Count;
        var someEnded = false;
        for (var i = 0; i < _tweens.Count; i++)
        {
            if (_tweens[i] is not { IsDone: false } tween)
            {
                someEnded = true;
                continue;
            }

            try
            {
                // What begins when another ends moves at once, but ends in the next step at the earliest, or two could start each other for ever.
                tween.Advance(now, unscaledNow, mayEnd: i < count);
            }
            catch (Exception e)
            {
                tween.Stop();
                _world.Log.Exception(e, tween.Owner?.ToString());
            }

            someEnded |= tween.IsDone;
        }

        if (someEnded)
            _tweens.RemoveAll(static t => t is not { IsDone: false });
    }

    void AdvancePlayers()
    {
        var count = _players.Count;
        var someLeft = false;
        for (var i = 0; i < count; i++)
        {
            if (_players[i] is not { } player)
                someLeft = true;
            else if (player.IsAdvancing)
                player.Call(static p => ((Playback)p).Advance());
        }

        if (someLeft)
            _players.RemoveAll(static p => p is null);
    }
}
