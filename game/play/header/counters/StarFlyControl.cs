/// <summary>A star or a crown that rises from the hit which earned it, flies to the score bar and lights its mark there.</summary>
public sealed class StarFlyControl : Component
{
    public const string StarKey = "starFlyPrefab", CrownKey = "CrownFlyPrefab";

    /// <summary>The size in cells of the picture that flies, as that of the mark.</summary>
    const float Size = 0.88f;

    public float FlyTimes { get; set; } = 1;

    /// <summary>Which star it is, from 1 to 3.</summary>
    public int starNum { get; private set; } = 1;

    public ClipPlayer Ani { get; private set; } = null!;

    /// <summary>The mark that it flies to.</summary>
    public SceneObject? StarObj { get => field.Alive(); private set; }

    public void Init(int starNum, SceneObject obj)
    {
        this.starNum = starNum;
        StarObj = obj;
        Object.Active = true;
        Ani.Play("StarFlyStart", ended: FlyToHeader);
    }

    public void FlyToHeader()
    {
        // The mark is asked for its place all the way: the window may change its shape, and a tall level may scroll.
        var start = Position;
        Object.Change(0, 1, FlyTimes, way => Position = start + ((StarObj?.Position ?? start) - start) * way).Ease(Ease.Linear).Then(OnCompleteEnd);
        Ani.Play("StarFlyWay");
    }

    public void OnCompleteEnd()
    {
        Ani.Play("StarFlyEnd", ended: HideStarFly);
        StarObj?.Active = true;
        SoundManager.current.PlayStarSound(starNum is >= 1 and <= 3 ? starNum - 1 : 0);
    }

    public void HideStarFly() => Object.Active = false;

    protected override void OnDisabled() => Object.StopTweens();

    [Template(StarKey), Template(CrownKey)]
    static void Furnish(SceneObject made, string key)
    {
        made.Active = false;
        new EffectLook
        {
            Order = Header.AboveTheHeader,
            Parts =
            [
                new EffectSparks("trail", Sparks.Trail with { StartColor = Palette.PaleGold }, "spark"),
                new EffectPicture("glow", 1.6f) { Color = Palette.Gold },
                new EffectPicture("ring", 1.4f) { Color = Palette.PaleGold },
                new EffectPicture(key == CrownKey ? "level_crown" : "level_star") { Name = "mark", Blend = Blend.Normal },
            ],
        }.FurnishParts(made);
        var mark = made.Child("mark")!.Get<SpriteView>()!;
        mark.Size *= Size / mark.Size?.X;
        made.Add<StarFlyControl>().Ani = made.Add<ClipPlayer>();
    }

    [Clips]
    static string Clips() => """
        StarFlyStart
          scale mark: 0 0, 0.2 1.7, 0.35 1.45
          turn mark:  0 -70, 0.35 0
          alpha mark: 0 1
          alpha glow: 0 0, 0.2 1
          alpha ring: 0 0
        StarFlyWay
          scale mark: 0 1.45, 1 1.1
          turn mark:  0 0, 1 -360
        StarFlyEnd
          scale mark: 0 1.1, 0.1 1.5, 0.3 1
          turn mark:  0 0
          alpha mark: steady 0 1, 0.3 1, 0.45 0
          alpha glow: steady 0 1, 0.45 0
          scale ring: 0 0.4, 0.4 1.5
          alpha ring: steady 0 1, 0.4 0
        """;
}
