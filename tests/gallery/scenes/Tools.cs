using Zintaro.Platform;

namespace Zintaro.Gallery;

/// <summary>The controls of tools and debug panels.</summary>
static class Tools
{
    [GalleryScene("tools")]
    static void Build(World world)
    {
        world.Drawing.Background = Color.Hex("#2B2869");
        new SceneObject("panel").Add<Panel>();
    }

    sealed class Panel : Component
    {
        static readonly string[] Layers = ["背景层", "Jewels", "Obstacles"];

        string _name = "宝石 ruby";
        int _level = 12;
        int _layer;
        float _speed = 1;
        bool _grid = true;

        protected override void OnGui(IDebugGui gui)
        {
            using (gui.Area("corner", gui.Width - 130, 10, 120, 60))
                if (gui.Button("返回", 100, 40))
                    Log.Info("back");

            using (gui.Window("Level", 20, 80, 480, 420))
            {
                gui.TextField("Name", ref _name, 200);
                gui.NumberField("Level", ref _level, 200);
                gui.Choice("Layer", ref _layer, Layers, 200);
                gui.Toggle("Grid", ref _grid);
                gui.Beside();
                gui.Slider("Speed", ref _speed, 1, 100);
                using (gui.Scroll("log", height: 100))
                    for (var i = 0; i < 20; i++)
                        gui.Label($"line {i}");
                using (gui.Table("cells", "Column", "Row", "Element"))
                    for (var i = 0; i < 5; i++)
                    {
                        gui.Cell();
                        gui.Label($"{i}");
                        gui.Cell();
                        gui.Label($"{i * i}");
                        gui.Cell();
                        gui.Label(Layers[i % 3]);
                    }
            }
        }
    }
}
