namespace VoZurovaRevevo.Triple;

/// <summary>Lets some cells drop one colour several times in a row, for a player who keeps failing.</summary>
public sealed class DecayDropInfoMan
{
    const int Off = -1;

    /// <summary>What drops at each cell, by its key.</summary>
    readonly Dictionary<int, DecayDropInfo> _decayDropInfoDict = [];

    /// <summary>The runs of a colour that no cell has taken yet.</summary>
    readonly Queue<DecayDropInfo> _dropPool = [];

    int _moveCount;

    /// <summary>The moves after which the next run may come; -1 while the player gets no help.</summary>
    public int decayDropIntervalMove { get; private set; } = Off;

    /// <summary>The chance, in percent, that a move then brings one.</summary>
    public int decayDropRat { get; private set; }

    public void Init()
    {
        decayDropIntervalMove = Off;
        decayDropRat = _moveCount = 0;
        _dropPool.Clear();
        _decayDropInfoDict.Clear();
    }

    /// <summary>Starts the help of a round. Before the first round there is none.</summary>
    public void Set(int round)
    {
        if (round < 1)
            return;
        var tunables = Engine.Instance.engineConfig;
        decayDropIntervalMove = tunables.GetInt(round == 1 ? Tunables.decay_move_interval_1 : Tunables.decay_move_interval_2);
        decayDropRat = tunables.GetInt(round == 1 ? Tunables.decay_rat_1 : Tunables.decay_rat_2);
    }

    /// <summary>The player made a move. After enough of them each one may bring a run of a colour.</summary>
    public void Move()
    {
        if (decayDropIntervalMove < 1 || ++_moveCount < decayDropIntervalMove || World.Current.Random.Range(0, 100) > decayDropRat)
            return;
        _dropPool.Enqueue(new DecayDropInfo());
        _moveCount = 0;
    }

    /// <summary>The colour that a cell drops in place of the drawn one. A new run keeps the first colour that was drawn for its cell.</summary>
    public string Drop(int col, int row, string colorStr)
    {
        if (decayDropIntervalMove < 1)
            return colorStr;
        if (!_decayDropInfoDict.TryGetValue(Utils.Coordinate2Int(col, row), out var run))
        {
            if (!_dropPool.TryDequeue(out run))
                return colorStr;
            run.StartDrop(col, row, GameEnumFunc.colorStrToEnum(colorStr));
            _decayDropInfoDict.Add(Utils.Coordinate2Int(col, row), run);
        }

        run.Drop();
        if (run.IsComplete())
            Remove(col, row);
        return GameEnumFunc.colorEnumToStr(run.color);
    }

    /// <summary>Ends the run of a cell.</summary>
    public void Remove(int col, int row) => _decayDropInfoDict.Remove(Utils.Coordinate2Int(col, row));
}
