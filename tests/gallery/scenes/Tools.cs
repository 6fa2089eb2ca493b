namespace Zintaro.Gallery;

/// <summary>All controls of tools and debug panels. Best seen with --size 1280x720.</summary>
static class Tools
{
    [GalleryScene("tools")]
    static void Build(World world)
    {
        world.Drawing.Background = Color.Hex("#141226");
        new SceneObject("panel").Add<Sampler>();
    }

    sealed class Sampler : Component
    {
        static readonly string[] Layers = ["背景层 · Ground", "Jewels", "Obstacles", "Ropes", "Belts", "Covers"];
        static readonly string[] Pieces = ["jewel_red", "jewel_green", "jewel_blue", "jewel_pink", "jewel_yellow", "crate_3", "bird_egg"];

        string _name = "宝石 ruby", _moves = "25", _piece = Pieces[1];
        int _level = 12, _tab = 1;
        bool _grid = true, _snaps, _isOpen = true, _isInnerOpen = true, _asks;

        protected override void OnGui(IDebugGui gui)
        {
            using (gui.Panel("bar", new GuiBox(0, 0, gui.Width, 48)))
                ShowButtons(gui);
            using (gui.Panel("pictures", new GuiBox(0, 49, 300, gui.Height - 49)))
                ShowPictures(gui);
            using (gui.Panel("fields", new GuiBox(301, 49, 360, gui.Height - 49)))
                ShowFields(gui);
            using (gui.Window("A window", 700, 80, 420, 260))
                gui.Wrapped("It can be moved by its title.");
            if (!_asks)
                return;
            using var dialog = gui.Dialog("A dialog", 380);
            gui.Wrapped("是否删除关卡12 · Delete level 12?");
            _asks = !gui.Button("OK", 100, look: GuiLook.Main) && !gui.IsPressed(Key.Back);
        }

        Sprite? Picture(string name) => World.Get<Pictures>().Find(name);

        void ShowButtons(IDebugGui gui)
        {
            foreach (var look in Enum.GetValues<GuiLook>())
            {
                _asks |= gui.Button($"{look}", look: look, icon: Picture("command_play"));
                gui.Tip("Opens a dialog", "Click");
                gui.Beside();
            }

            gui.Rule();
            using (gui.Disabled())
                gui.Button("Disabled", icon: Picture("command_save"));
        }

        void ShowPictures(IDebugGui gui)
        {
            gui.Heading("Pictures");
            gui.Tabs("layers", ref _tab, Layers);
            foreach (var (i, piece) in Pieces.Index())
            {
                if (i > 0)
                    gui.BesideIfRoom(48);
                if (gui.PictureButton(piece, Picture(piece), 48, piece == _piece, i == 5 ? "3" : "") is not GuiClick.None and var click)
                    Log.Info($"{click} on {_piece = piece}");
            }

            gui.Rule();
            gui.Branch("Elements", ref _isOpen);
            if (!_isOpen)
                return;
            using var twigs = gui.Twigs();
            gui.Branch("Jewels", ref _isInnerOpen, Picture(Pieces[0]));
            using (gui.Twigs())
                foreach (var piece in Pieces[..(_isInnerOpen ? 3 : 0)])
                    _piece = gui.Row($"{piece}##row", piece == _piece, Picture(piece)) == GuiClick.Left ? piece : _piece;
            gui.Row("Crate", picture: Picture("crate_3"));
        }

        void ShowFields(IDebugGui gui)
        {
            gui.Heading("Fields");
            using var form = gui.Form(80);
            gui.TextField("Name", ref _name, IDebugGui.Rest);
            gui.NumberField("Level", ref _level);
            gui.StepField("Moves", ref _moves, GuiSteps.FromOne);
            gui.Toggle("Grid", ref _grid);
            gui.Beside(80);
            gui.Toggle("Snap", ref _snaps);
            gui.Progress(0.3f, "30 %");
            gui.Heading("Texts");
            gui.Wrapped("A long text is broken into as many lines as it needs to fit the width of its panel.", GuiTone.Quiet);
            foreach (var tone in Enum.GetValues<GuiTone>())
                gui.Label($"未保存 · {tone}", tone);
        }
    }
}
