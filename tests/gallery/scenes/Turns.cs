using System.Globalization;

namespace Zintaro.Gallery;

/// <summary>A board in play that makes its own moves; or a special piece in its middle, alone or swapped with another, again and again.</summary>
/// <remarks><c>gallery turn --special BOMB --with LINE</c>; <c>--tune decay_type=1,drop_gravity=-60</c> tries other tunables.</remarks>
static class Turns
{
    const int Column = 4, Row = 4;
    const float Calm = 0.4f;

    [GalleryScene("turn")]
    static void Build(World world)
    {
        var level = Levels.Drawn(Options.Find("--board") ?? "9x9");
        level.baseConfig.easyMoves = 999;
        level.targetList.Add(new N_TargetConfig(GameDefine.TARGET_ID_OFFSET + (int)TargetType.red, 9999));
        LevelLoader.SetEditingLevConfig(level);
        Tune(Options.Find("--tune") ?? "");
        PlayScene.Build();
        var host = new SceneObject("player").Add<Host>();
        host.StartRoutine(Play());
    }

    static void Tune(string tuning)
    {
        var config = Engine.Instance.engineConfig;
        var pairs = tuning.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(pair => pair.Split('='));
        config.AddDict(pairs.ToDictionary(pair => pair[0], pair => float.Parse(pair[1], CultureInfo.InvariantCulture)));
        config.SetJewelMoveConfig(true);
    }

    static IEnumerator<Wait> Play()
    {
        while (true)
        {
            yield return Wait.Until(static () => GameManager.current is { GameMode: GameModes.Play } && QvMapData.Instance.isTurnOver);
            yield return Wait.Seconds(Calm);
            var loop = GameManager.current!;
            if (Kind("--special") is not { } special)
            {
                if (loop.level.GetHint() is { length: > 0 } move)
                    Swap(loop, move.jewels![0]!, move.jewels[1]!);
                continue;
            }

            var piece = loop.level.GetJewelInView(Column, Row)!;
            piece = piece.SetPowerUp(special, horizontal: true, appearEffect: true) ?? piece;
            var partner = loop.level.GetJewelInView(Column + 1, Row)!;
            if (Kind("--with") is { } other)
                partner = partner.SetPowerUp(other, appearEffect: true) ?? partner;
            yield return Wait.Seconds(1);
            if (Kind("--with") is not null || special is powerUpType.WIND_MILL or powerUpType.DYE)
                Swap(loop, piece, partner);
            else
                piece.OnHit(new JewelHit { IsProcessMatchBomb = true });
            yield return Wait.Seconds(1);
        }
    }

    static void Swap(GameManager loop, Qv_Jewel from, Qv_Jewel to) => loop.Swipe(from, (to.column - from.column, to.row - from.row) switch
    {
        (1, _) => Actions.Right,
        (-1, _) => Actions.Left,
        (_, 1) => Actions.Up,
        _ => Actions.Down,
    });

    static powerUpType? Kind(string option) => Options.Find(option) is { } name ? Enum.Parse<powerUpType>(name) : null;

    sealed class Host : Component;
}
