namespace Zintaro.Gallery;

/// <summary>Says what a tool hears and what its controls take, for the tests of the real window.</summary>
static class ToolAnswers
{
    [GalleryScene("tool-answers")]
    static void Build(World world) => new SceneObject("tool").Add<Tool>();

    sealed class Tool : Component
    {
        readonly Pulse _pulse = new();
        string _text = "";
        bool _asks, _wasAsked;
        int _frames;

        HostWindow Window => World.Device.Window;

        protected override void OnWake()
        {
            Window.FrameLimit = 30;
            Window.MayClose = () =>
            {
                Log.Info($"may close: {_wasAsked}");
                var answer = _wasAsked;
                _wasAsked = true;
                return answer;
            };
        }

        protected override void OnStep()
        {
            var input = World.Input;
            if (input.IsPressed(Key.S) || input.IsPressed(Key.Delete))
                Log.Info($"heard {(input.IsPressed(Key.S) ? "S" : "Delete")}, left control {input.IsDown(Key.LeftControl)}");
            if (input.Pointer.Released)
                Log.Info($"heard a click, over a panel {Window.IsPointerOverGui}");
            if (input.IsPressed(Key.F2))
            {
                Window.Resize((1080, 800));
                After(0.2f, () => Log.Info($"size {World.Drawing.Screen.X} x {World.Drawing.Screen.Y}"));
            }
        }

        protected override void OnQuit() => Log.Info("quits");

        protected override void OnGui(IDebugGui gui)
        {
            _pulse.Count();
            if (++_frames == 5)
                Log.Info("ready");
            using (gui.Panel("panel", new GuiBox(0, 0, 300, 200)))
            {
                gui.TextField("##field", ref _text);
                if (gui.IsEntered)
                    Log.Info($"entered {_text}");
                if (gui.PictureButton("picture", World.Get<Pictures>().Find("jewel_red"), 60) is not GuiClick.None and var click)
                {
                    Log.Info($"picture {click}");
                    _asks = click == GuiClick.Left;
                }
            }

            if (!_asks)
                return;
            using var dialog = gui.Dialog("是否 · Question", 200);
            _asks = !gui.IsPressed(Key.Back);
            if (!_asks)
                Log.Info("dialog closed");
        }
    }
}
