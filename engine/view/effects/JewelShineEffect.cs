namespace VoZurovaRevevo.Triple;

/// <summary>Lets a jewel glint in its colour, if the <see cref="ABVersion"/> beside it is on.</summary>
public sealed class JewelShineEffect : Component
{
    /// <summary>Just above the picture of the jewel.</summary>
    const int Order = 11;

    /// <summary>What the shine is attached to.</summary>
    public SceneObject? effectposition { get; set; }

    /// <summary>The shine, kept for as long as the jewel has its colour.</summary>
    public SceneObject? effect { get; private set; }

    public void Shinning()
    {
        if (Get<ABVersion>()?.IsCurrentRemoteValueOn() != true)
            return;
        if (effect.Alive()?.Tag != Object.Tag)
        {
            effect.Alive()?.Destroy();
            effect = createEffect();
        }

        effect?.Active = true;
        if (effect?.Get<ClipPlayer>() is { IsPlaying: false } player)
            player.Play();
    }

    public SceneObject? createEffect()
    {
        var path = Object.Tag switch
        {
            "blue" => Configure.JewelShineEffect_blue,
            "green" => Configure.JewelShineEffect_green,
            "pink" => Configure.JewelShineEffect_pink,
            "red" => Configure.JewelShineEffect_red,
            "yellow" => Configure.JewelShineEffect_yellow,
            _ => Configure.JewelShineEffect_orange,
        };
        var made = SceneObject.From(World.Templates.Find(path), effectposition);
        // Orange has the path of blue, so the template alone does not tell the colour.
        made?.Tag = Object.Tag;
        made?.Get<QvChangeSpriteColor>()?.ChagnePic(Object.Tag);
        return made;
    }

    /// <summary>A jewel from the pool must not finish the shine of its last life.</summary>
    protected override void OnEnabled() => effect.Alive()?.Active = false;

    [Template(Configure.JewelShineEffect_blue), Template(Configure.JewelShineEffect_green), Template(Configure.JewelShineEffect_pink)]
    [Template(Configure.JewelShineEffect_red), Template(Configure.JewelShineEffect_yellow)]
    static void Furnish(SceneObject made) => new EffectLook
    {
        Clip = "JewelShine",
        Layer = Layers.Cage,
        Order = Order,
        Parts =
        [
            new EffectPicture("jewel_{0}") { Name = "light" },
            new EffectPicture("glow", 0.8f) { TakesColor = true, Place = new(-0.16f, 0.14f) },
            new EffectPicture("spark", 1.5f) { Place = new(-0.16f, 0.14f) },
            new EffectPicture("spark", 0.8f) { Name = "echo", TakesColor = true, Place = new(0.2f, -0.16f) },
        ],
    }.Furnish(made);

    [Clips]
    static string Clips() => """
        JewelShine
          alpha light: 0 0, 0.25 0.45, 0.8 0
          alpha glow:  0 0, 0.25 0.7, 0.6 0
          scale spark: 0 0, 0.25 1, 0.6 0
          turn spark:  steady 0 20, 0.6 -50
          scale echo:  0 0, 0.25 0, 0.5 1, 0.8 0
          turn echo:   steady 0 0, 0.8 -70
        """;
}
