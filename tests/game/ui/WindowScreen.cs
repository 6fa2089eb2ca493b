namespace Zintaro.Tests;

/// <summary>A canvas on which windows open, and a hand that presses their buttons.</summary>
sealed class WindowScreen : IDisposable
{
    readonly TestWorld _test = new();

    public WindowScreen(string? language = null)
    {
        if (language is not null)
            PrefsWrap.SetLanguage(language);
        StartUp.Run();
        Canvas = Canvas.Create("Canvas");
        foreach (var name in (ReadOnlySpan<string>)[EventNames.EVENT_AUDIO_PLAY_BY_KEY, EventNames.EVENT_AUDIO_PLAY_BY_KEY_SOLO])
            EventSystem.Instance.RegisterEventHandle(name, (_, key) => Heard.Add((string)key!));
    }

    public Canvas Canvas { get; }

    public World World => _test.World;

    /// <summary>The keys of all sounds so far.</summary>
    public List<string> Heard { get; } = [];

    /// <summary>Opens a window and waits until it stands still.</summary>
    public Popup Open(string template)
    {
        var popup = PopupCreate.Instance.OpenPopupReturnPopUp(World.Templates.Find(template))!;
        World.Run(0.5);
        return popup;
    }

    public void Click(SceneObject thing) => Click(World, thing);

    public static void Click(World world, SceneObject thing)
    {
        var camera = world.Drawing.Camera;
        var place = new Vector2(thing.Position.X, thing.Position.Y) - new Vector2(camera.Seen.Left, camera.Seen.Bottom);
        world.Input.MovePointer(place * camera.PixelsPerUnit);
        world.Step();
        world.Input.PressPointer();
        world.Step();
        world.Input.ReleasePointer();
        world.Step();
    }

    public void Dispose() => _test.Dispose();
}
