namespace Zintaro.Gallery;

/// <summary>Effects of the board side by side, each again and again; --key shows one only.</summary>
static class Effects
{
    const int Columns = 4;

    static readonly string[] Keys =
    [
        "ShatterEffectRed", "ShatterEffectGreen", "ShatterEffectBlue", "ShatterEffectPink", "ShatterEffectYellow", "ShatterEffectOrange",
        "ShatterEffectOrb", "bubbleDestroyEffectPrefab", "MysteryBox_break", "lilipadDestroyEffectPrefab", "sewageTankDestroyEffectPrefab",
        "dustPrefab", "CellHighlight",
    ];

    [GalleryScene("effects")]
    static void Build(World world)
    {
        var keys = Options.Find("--key") is { } one ? [one] : Keys;
        var camera = world.Drawing.Camera;
        var (columns, rows) = (Math.Min(Columns, keys.Length), MathF.Ceiling(keys.Length / (float)Columns));
        camera.Size = Math.Max(1 + rows, columns * world.Drawing.Screen.Y / world.Drawing.Screen.X);
        camera.Position = new Vector3(columns - 1, 1 - rows, 0);
        world.Drawing.Background = Color.Hex("#2B2869");
        var host = new SceneObject("host").Add<Host>();
        for (var i = 0; i < keys.Length; i++)
        {
            var (key, place) = (keys[i], new Vector3(i % Columns * 2, i / Columns * -2, 0));
            host.Every(0.1f, 1.2f, () =>
            {
                if (EngineAssetManager.Instance.GetSceneObject(key, getFromPool: true) is not { } effect)
                    return;
                effect.Position = place;
                effect.Active = true;
            });
        }
    }

    /// <summary>What rises from pieces that count for a mission.</summary>
    [GalleryScene("missions")]
    static void BuildMissions(World world)
    {
        world.Drawing.Background = Color.Hex("#2B2869");
        var canvas = Canvas.Create("Canvas");
        Show(switchType.collectJewelMission, 3, jewelColor.blue, 2);
        Show(switchType.makePowerUpJewelMission, 2, jewelColor.red, -2);

        void Show(switchType type, int count, jewelColor color, float y)
        {
            var effect = EngineAssetManager.Instance.GetSceneObject("collectItemEffect", getFromPool: true)!;
            effect.Parent = canvas.Object;
            effect.Position = new Vector3(0, y, 1);
            effect.Active = true;
            effect.Get<CollectGetCtrl>()!.Set(type, count, color);
        }
    }

    sealed class Host : Component;
}
