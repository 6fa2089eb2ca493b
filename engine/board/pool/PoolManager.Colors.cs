namespace VoZurovaRevevo.Triple;

/// <content>The colours that new jewels may have. A level that helps the player has fewer.</content>
public sealed partial class PoolManager
{
    /// <summary>The points of help that take one colour away.</summary>
    public const int POINT_PER_COLOR = 20;

    readonly List<jewelColor> _colorPool = [];
    readonly List<jewelColor> _colorPoolWithOutDecay = [];

    /// <summary>Whether the level is won and plays itself out; then all colours fall alike.</summary>
    static bool IsBonus => QvMapData.Instance.gameMode is GameModes.LevelCleared or GameModes.ShowTime;

    public void SetColorPoolCurrentLevelWithOutDecay(IReadOnlyDictionary<jewelColor, bool> jewelCanBeDrop) => Fill(_colorPoolWithOutDecay, jewelCanBeDrop);

    /// <summary>Draws the colours that fall in this level, all of <paramref name="mustInclude"/> among them.</summary>
    public void SetColorPoolCurrentLevel(IReadOnlyCollection<jewelColor> mustInclude, IReadOnlyDictionary<jewelColor, bool> jewelCanBeDrop)
    {
        Fill(_colorPool, jewelCanBeDrop);
        var fewest = Engine.Instance.engineConfig.GetInt(Tunables.minJewelType);
        if (mustInclude.Count < _colorPool.Count && fewest < _colorPool.Count)
            Thin(mustInclude, Math.Min(GetColorsToRemove(), _colorPool.Count - fewest));
        ShowDecay();
    }

    public IReadOnlyList<jewelColor> GetCurrentLevelColorPool() => IsBonus ? GameDefine.FIVE_COLOR_JEWEL_LIST : _colorPool;

    public IReadOnlyList<jewelColor> GetCurrentLevelColorPoolWithOutDecay() => IsBonus ? GameDefine.FIVE_COLOR_JEWEL_LIST : _colorPoolWithOutDecay;

    public bool IsInColorPool(jewelColor color) => GetCurrentLevelColorPool().Contains(color);

    /// <summary>The colours that a new jewel may have, but for the ignored ones; all of them when none would be left.</summary>
    public List<jewelColor> GetRandomColorPool(IReadOnlyCollection<string> ignore, bool isDropDecay)
    {
        var pool = isDropDecay && QvMapData.Instance.gameMode == GameModes.Play ? GetCurrentLevelColorPool() : GetCurrentLevelColorPoolWithOutDecay();
        var left = new List<jewelColor>(pool);
        foreach (var name in ignore)
            left.Remove(GameEnumFunc.colorStrToEnum(name));
        if (left.Count == 0)
            left.AddRange(pool);
        return left;
    }

    /// <summary>Draws a colour, each as often as the level wants it.</summary>
    public jewelColor GetRandomColor(IReadOnlyCollection<string> ignore, bool isDropDecay)
    {
        var colors = GetRandomColorPool(ignore, isDropDecay);
        var drawn = -1;
        if (!IsBonus && GameManager.current?.level is { } level)
        {
            Span<int> weights = stackalloc int[colors.Count];
            for (var i = 0; i < colors.Count; i++)
                weights[i] = level.ProbabilityOfJewelDrop.GetValueOrDefault(colors[i]);
            drawn = EngineCommonFun.GetIndexByProbability(weights);
        }

        return colors[drawn >= 0 ? drawn : World.Current.Random.Range(0, colors.Count)];
    }

    /// <inheritdoc cref="GetRandomColor(IReadOnlyCollection{string}, bool)"/>
    /// <param name="jewelCanBeDropDict">Not used: the pools were filled by it.</param>
    public string GetRandomColor(IReadOnlyCollection<string> ignore, IReadOnlyDictionary<jewelColor, bool> jewelCanBeDropDict, bool isDropDecay) =>
        GetRandomColorStr(ignore, isDropDecay);

    public string GetRandomColorStr(IReadOnlyCollection<string> ignore, bool isDropDecay) => GameEnumFunc.colorEnumToStr(GetRandomColor(ignore, isDropDecay));

    static void Fill(List<jewelColor> pool, IReadOnlyDictionary<jewelColor, bool> jewelCanBeDrop)
    {
        pool.Clear();
        foreach (var (color, falls) in jewelCanBeDrop)
            if (falls)
                pool.Add(color);
    }

    static int GetColorsToRemove()
    {
        var points = QvMapData.Instance.dropDecayNum;
        var rest = points % POINT_PER_COLOR;
        return points / POINT_PER_COLOR + (rest != 0 && World.Current.Random.Range(1, POINT_PER_COLOR) <= rest ? 1 : 0);
    }

    void Thin(IReadOnlyCollection<jewelColor> mustInclude, int count)
    {
        var candidates = _colorPool.FindAll(color => !mustInclude.Contains(color));
        for (; count > 0 && candidates.Count > 0; count--)
        {
            var drawn = candidates[World.Current.Random.Range(0, candidates.Count)];
            candidates.Remove(drawn);
            _colorPool.Remove(drawn);
        }
    }

    /// <summary>Tells testers in the header how much the level helps.</summary>
    void ShowDecay()
    {
        if (!GameConfig.Instance.isQA)
            return;

        var board = QvMapData.Instance;
        var text = $"失败次数/循环次数：{QvGameData.GetLevelFaildCount()}/{board.dropDecayRound}\n衰减值：{board.dropDecayNum}%\n本次关卡随机库颜色：{string.Join(",", _colorPool)},";
        if (board.dropDecayNum >= POINT_PER_COLOR)
            text += $"\n 第{board.dropDecayRound + 1}次四色";
        EventSystem.Instance.PushEvent(EventNames.EVENT_SETHEDER_LEVEL_INFO, (object?)(PrefsWrap.GetInt(Configure.string_show_decinfo) == 1 ? text : null));
    }
}
