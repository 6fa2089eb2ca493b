namespace Zintaro.UI;

/// <summary>Fireworks along the top of the screen, clear of a window, for as long as they are shown.</summary>
public sealed class Fireworks : Component
{
    const float Pause = 0.3f, Lasts = 1.6f;

    /// <summary>Only the first shells are heard: the player may look at the others for as long as they like.</summary>
    const int HeardShells = 8, Bangs = 3;

    static readonly Color[] Colours = [Palette.Gold, Color.Hex("#FF78C8"), Color.Hex("#66F6FF"), Color.Hex("#B6F88A"), Color.Hex("#FF8A48")];

    static readonly ParticleStyle Shell = new()
    {
        Burst = 40,
        Duration = 0,
        AtMost = 40,
        Life = (1, Lasts),
        Speed = (4.6f, 4.9f),
        Drag = 3,
        Gravity = new Vector2(0, -0.9f),
        Size = (0.55f, 0.75f),
        EndSize = 0,
        EndColor = Color.White,
        Spin = (-200, 200),
        Follows = true,
    };

    int _fired;

    /// <summary>Adds them to a canvas, or to something else that fills the screen. They begin when the object is made active.</summary>
    public static SceneObject On(SceneObject parent)
    {
        var made = new SceneObject("fireworks", parent) { Active = false };
        made.Add<Frame>().Fill();
        made.Add<Fireworks>();
        return made;
    }

    protected override void OnEnabled() => Every(0, Pause, Fire);

    void Fire()
    {
        if (_fired < HeardShells)
            EventSystem.Instance.PlaySound($"firework{_fired % Bangs}");
        var (side, dice) = (_fired % 2 * 2 - 1, World.Sparkle);
        var place = Get<Frame>()!.Size * new Vector2(side * dice.Range(0.08f, 0.36f), dice.Range(0.4f, 0.44f));
        var shell = new SceneObject("shell", Object) { LocalPosition = new Vector3(place, 0), LocalScale = new Vector2(Image.UnitsPerCell) };
        var (spark, glow) = (World.Get<Pictures>().Find("window_spark")!, World.Get<Pictures>().Find("window_glow")!);
        var outer = Shell with { Sprites = [spark], StartColor = Colours[_fired++ % Colours.Length] };
        Throw(outer with { Sprites = [glow], Blend = Blend.Additive, Burst = 1, Life = 0.45f, Speed = 0, Size = 1.8f, EndSize = 2, EndColor = Color.Clear });
        Throw(outer);
        Throw(outer with { Burst = 24, Speed = (2.4f, 3.2f), Size = (0.35f, 0.5f), StartColor = Palette.PaleGold });
        After(Lasts, shell.Destroy);

        void Throw(ParticleStyle style) => new SceneObject("sparks", shell).Add<ParticleView>(view => view.Style = style);
    }
}
