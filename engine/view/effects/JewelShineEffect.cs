namespace VoZurovaRevevo.Triple;

/// <summary>Lets a jewel glint in its colour, if the <see cref="ABVersion"/> beside it is on.</summary>
/// <remarks>The jewels share a few shines that were made beforehand, because a still board allocates nothing.</remarks>
public sealed class JewelShineEffect : Component
{
    /// <summary>Just above the picture of the jewel.</summary>
    const int Order = 11;

    /// <summary>What the shine is attached to.</summary>
    public SceneObject? effectposition { get; set; }

    /// <summary>The jewel's last shine, until another jewel takes it.</summary>
    public SceneObject? effect
    {
        get => field.Alive() is { } shine && shine.Parent == effectposition ? shine : null;
        private set;
    }

    /// <summary>Makes the shines that the jewels of this scene share.</summary>
    public static void Prepare(int count)
    {
        var (world, shines) = (World.Current, World.Current.Get<Stock>().Shines);
        shines.Clear();
        for (var i = 0; i < count; i++)
            if (SceneObject.From(world.Templates.Find(Configure.JewelShineEffect_blue)) is { } shine)
                shines.Add(shine);
    }

    public void Shinning()
    {
        if (Get<ABVersion>()?.IsCurrentRemoteValueOn() != true || (effect ??= TakeFromStock() ?? createEffect()) is not { } shine)
            return;
        shine.Tag = Object.Tag;
        shine.Get<QvChangeSpriteColor>()?.ChagnePic(Object.Tag);
        shine.Active = true;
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
        return SceneObject.From(World.Templates.Find(path), effectposition);
    }

    /// <summary>A jewel from the pool must not finish the shine of its last life.</summary>
    protected override void OnEnabled() => effect?.Active = false;

    SceneObject? TakeFromStock()
    {
        foreach (var shine in World.Get<Stock>().Shines)
        {
            if (shine.IsDestroyed || shine.IsActive)
                continue;
            shine.Active = false;
            shine.Parent = effectposition;
            return shine;
        }

        return null;
    }

    [Template(Configure.JewelShineEffect_blue), Template(Configure.JewelShineEffect_green), Template(Configure.JewelShineEffect_pink)]
    [Template(Configure.JewelShineEffect_red), Template(Configure.JewelShineEffect_yellow)]
    static void Furnish(SceneObject made)
    {
        new EffectLook
        {
            Clip = "JewelShine",
            Stays = true,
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
        made.Get<ClipPlayer>()!.Rewind();
        made.Add<SleepsAfterClip>();
    }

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

    sealed class Stock
    {
        public List<SceneObject> Shines { get; } = [];
    }

    sealed class SleepsAfterClip : Component
    {
        protected override void OnStep() => Object.Active = Get<ClipPlayer>()!.IsPlaying;
    }
}
