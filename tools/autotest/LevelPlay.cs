using Qv_Game.Triple.AI;

namespace ZintaroTools;

/// <summary>One level in a fresh world without a window, with the game's own scene, controller and header.</summary>
/// <remarks>It is played by a player's rules, move by move. The world belongs to the thread that made it.</remarks>
public sealed class LevelPlay : IDisposable
{
    /// <summary>In seconds of the game: no turn takes longer.</summary>
    const int Patience = 180;

    readonly GameManagerSplit _controller;

    /// <summary>Opens a level and waits until it can be played.</summary>
    /// <param name="prepare">Runs before the level is read: to hand one in, or to give the player something.</param>
    public LevelPlay(WorldOptions options, int number, Action? prepare = null)
    {
        World = new World(options);
        World.Log.Written += Note;
        StartUp.Run();
        QvMapDataDelegate.Instance.GetHintLevelIdArrayHander = null;
        QvGameData.CurrentLevel = number;
        prepare?.Invoke();
        PlayScene.Build();
        _controller = GameManagerSplit.current!;
        Settle();
    }

    public World World { get; }

    /// <summary>What the game has logged as errors.</summary>
    public List<string> Errors { get; } = [];

    public Level Level => GameManager.current!.level;

    /// <summary>Whether the player may move. If not, the level is won, lost or broken, shows a lesson, or hangs.</summary>
    public bool CanMove => GameManager.current?.GameMode == GameModes.Play && QvMapData.Instance.isTurnOver;

    /// <summary>Whether it is won and its bonus phase is over, so that the score is final.</summary>
    public bool IsWon => _controller.Result == levelResult.suc;

    /// <summary>Whether it is lost, or the offer of more moves is open.</summary>
    public bool IsLost => _controller.Result == levelResult.lose || IsOfferOpen;

    /// <summary>Why the last turn did not end; nothing if it did.</summary>
    public string? Hang { get; private set; }

    public int Score => QvMapDataDelegate.Instance.HeaderScore_GetScore();

    internal static bool IsOfferOpen =>
        QvMapData.Instance.gameMode == GameModes.Paused && World.Current.Scenes.FindAny<LoadingBoard>() is not null;

    bool IsAtRest => CanMove || IsLost || _controller.Result is not null || QvMapData.Instance.gameMode == GameModes.Quit;

    /// <summary>The move of the automatic player; nothing when there is none.</summary>
    public Match? Choose() =>
        Level.GetHintList() is [_, ..] moves ? AIMoveManager.Instance.AIGetMatch(moves) ?? AIMoveManager.Instance.Guess(moves) : null;

    /// <summary>Makes a move and plays it out.</summary>
    /// <inheritdoc cref="Settle" path="/param"/>
    public void Swap(Match move, Func<bool>? until = null)
    {
        GameManager.current!.SwipeJewels(move.jewels![0]!, move.jewels[1]!, glove: false);
        Settle(until);
    }

    /// <summary>Steps until the player may move or the level has ended.</summary>
    /// <param name="until">Ends the wait earlier.</param>
    public void Settle(Func<bool>? until = null)
    {
        World.Step();
        Hang = World.RunUntil(() => until?.Invoke() == true || IsAtRest, Patience)
            ? null
            : GameManager.current?.WhyNotStill() ?? "the level did not start";
    }

    public void Dispose() => World.Dispose();

    void Note(LogLine line)
    {
        if (line.IsError)
            Errors.Add(line.Text);
    }
}
