namespace VoZurovaRevevo.Triple;

/// <summary>A battery of a big windmill: empty it shows the jewel that charges it, full a bolt.</summary>
public sealed class BigWindmillBattery : Component
{
    const string Key = "game/level/element/battery_";
    const int UpperStencil = 4, LowerStencil = 3;

    /// <summary>Tells the two rows apart. Drawing does not read it.</summary>
    public int Stencil { get; private set; }

    public SceneObject[] batteryArray { get; set; } = [];

    internal static Template? TemplateOf(jewelColor color) => AssetLoader.LoadTemplate(Key + color);

    public void Set(int row)
    {
        if (row is 1 or 2)
            SetStencil(row == 1 ? UpperStencil : LowerStencil);
    }

    public void SetStencil(int stencil) => Stencil = stencil;

    [Template(Key + "red"), Template(Key + "green"), Template(Key + "blue"), Template(Key + "pink"), Template(Key + "yellow"), Template(Key + "orange")]
    static void Furnish(SceneObject made, string key)
    {
        var color = key[Key.Length..];
        var empty = TakerLook.AddPart(made, "empty", $"battery_empty_{color}", 4);
        var full = TakerLook.AddPart(made, "full", $"battery_{color}", 5);
        var flash = TakerLook.AddPart(made, "flash", $"battery_{color}", 6);
        full.Object.Active = false;
        flash.Object.Active = false;
        flash.Blend = Blend.Additive;
        made.Add<ClipPlayer>();
        made.Add<BigWindmillBattery>(battery => battery.batteryArray = [empty.Object, full.Object, flash.Object]);
    }

    [Clips]
    static string Clips() => """
        BigWind_hit
          scale:         0 1, 0.06 0.85, 0.2 1.6, 0.38 0.94, 0.5 1
          turn:          0 0, 0.14 -10, 0.26 8, 0.5 0
          visible full:  0 off, 0.1 on
          visible flash: 0 off, 0.1 on
          alpha flash:   0 0, 0.14 1, 0.6 0
          visible empty: 0 on, 0.1 off

        BigWind_ready loops
          alpha flash: 0 0, 0.7 0.3, 1.4 0

        BigWind_boom
          scale:       0 1, 0.12 1.25, 0.22 1.05, 0.4 0.6
          turn:        0 0, 0.06 7, 0.13 -7, 0.2 7, 0.27 -7, 0.34 7, 0.4 0
          alpha flash: 0 0.1, 0.4 0.7
        """;
}
