using System.Globalization;

namespace Zintaro.Gallery;

/// <summary>The game itself, on a level or a drawn board of one's choice, which a hand may play.</summary>
static class Play
{
    [GalleryScene("play")]
    static void Build(World world)
    {
        if (Options.Find("--board") is { } drawn)
            LevelLoader.SetEditingLevConfig(Drawn(drawn));
        if (Environment.GetCommandLineArgs().Contains("--qa"))
        {
            DebugTools.BecomeTester(world);
            Qa.Overlays.Instance.ShowAll();
        }

        PrefsWrap.SetInt(Configure.is_first_login, 1);
        // Without the mark of a first loading the game begins in the level and not on the map.
        QvGameData.CurrentLevel = Number("--level", 1);
        PrefsWrap.SetInt(Configure.opened_level, QvGameData.CurrentLevel);
        world.Clock.Speed = Number("--speed", 1);
        GameScenes.Begin(world);
        new SceneObject("hand") { Survives = true }.Add<Hand>();
    }

    static N_LevelConfig Drawn(string text)
    {
        var level = BoardText.Read(text.Replace('/', '\n'));
        level.baseConfig.easyMoves = Number("--moves", 30);
        if (level.targetList.Count == 0)
            level.targetList.Add(new N_TargetConfig(GameDefine.TARGET_ID_OFFSET + (int)GameEnum.TargetType.red, Number("--red", 99)));
        return level;
    }

    static int Number(string option, int usual) => int.Parse(Options.Find(option) ?? $"{usual}", CultureInfo.InvariantCulture);

    /// <summary>
    /// Tells how the board lies whenever the player may move, and each gesture, and moves the mouse as it was told to.
    /// F12 writes a picture, F11 one of the next swap on its way; F10 tells when a second of the game's time has passed.
    /// F9 goes on from the window of a win, as soon as that allows it.
    /// </summary>
    sealed class Hand : Component
    {
        /// <summary>Seconds of game time after which two swapped pieces are between their cells, also on a machine that draws few frames.</summary>
        const float OnTheWay = 0.1f;

        readonly Queue<string> _swaps = new((Options.Find("--swaps") ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries));
        bool _waited, _won, _ranOut, _catchesSwap, _goesOn;

        protected override void OnStep()
        {
            if (World.Input.IsPressed(Key.F12))
                TakePicture();
            if (World.Input.IsPressed(Key.F10))
                After(1, () => Log.Info("a second has passed"));
            _catchesSwap |= World.Input.IsPressed(Key.F11);
            _goesOn = (_goesOn || World.Input.IsPressed(Key.F9)) && !_waited;
            if (_goesOn)
                World.Scenes.FindAny<LevelEndWindow>()?.LevelEndWindowClickMap();
            var waits = GameManager.current is { GameMode: GameEnum.GameModes.Play, IsLanded: true } && QvMapData.Instance.isTurnOver;
            if (waits && !_waited)
                Tell();
            if (_waited && !waits && _catchesSwap)
            {
                _catchesSwap = false;
                After(OnTheWay, TakePicture);
            }

            _waited = waits;
            var won = GameManager.current is { GameMode: GameEnum.GameModes.LevelCleared };
            if (won && !_won)
                Log.Info("won");
            _won = won;
            var ranOut = GameManager.current is { GameMode: GameEnum.GameModes.Paused } && QvMapData.Instance.moveCount <= 0;
            if (ranOut && !_ranOut)
                Log.Info("out of moves");
            _ranOut = ranOut;
        }

        void TellGesture(Actions action)
        {
            if (action != Actions.Touch)
                Log.Info($"gesture: {action}");
        }

        void Tell()
        {
            ControlKit.current!.OnSwipe -= TellGesture;
            ControlKit.current.OnSwipe += TellGesture;
            var camera = PlayNewSceneObjs.instance!.GameCamera!;
            var first = camera.ToScreen(Vector2.Zero);
            Log.Info($"cells: {first.X:0} {camera.Screen.Y - first.Y:0} {camera.PixelsPerUnit:0}");
            Log.Info($"level {QvGameData.CurrentLevel}, {QvMapData.Instance.moveCount} moves: {GameManager.current!.level.ToString().Replace(" ", "").Replace('\n', '/')}");
            if (_swaps.Count == 0)
                return;
            var swap = _swaps.Peek() == "any" ? Hint() : _swaps.Dequeue();
            Log.Info($"swaps {swap} after {Clock.Now:0.00} s");
            StartRoutine(Drag(camera, [.. swap.Split(',').Select(int.Parse)]));
        }

        static string Hint()
        {
            var (from, to) = (GameManager.current!.level.GetHint().jewels![0]!, GameManager.current.level.GetHint().jewels![1]!);
            return $"{from.column},{from.row},{to.column},{to.row}";
        }

        IEnumerator<Wait> Drag(Camera camera, int[] swap)
        {
            World.Input.MovePointer(camera.ToScreen(new Vector2(swap[0], swap[1])));
            World.Input.PressPointer();
            yield return Wait.Seconds(0.1f);
            World.Input.MovePointer(camera.ToScreen(new Vector2(swap[2], swap[3])));
            World.Input.ReleasePointer();
        }

        void TakePicture()
        {
            var path = Path.Combine(World.Files.DataFolder, $"frame-{Clock.Steps}.png");
            World.Drawing.SaveSnapshot(path);
            World.Drawing.TakeSnapshot(_ => Log.Info($"picture: {path}"));
        }
    }
}
