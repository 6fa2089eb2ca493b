/// <summary>One flying star. Its clips light its place on the level's button, and count it at the counter.</summary>
public sealed class LevelStarsFlyControl : Component, IHearClips
{
    /// <summary>The length of the clips in which a star lands on a button.</summary>
    public const float LandingTime = 0.36f;

    public ClipPlayer Clips { get; private set; } = null!;

    /// <summary>It has no size until a clip of its parent gives it one.</summary>
    public static LevelStarsFlyControl On(SceneObject parent, string name, float size, Vector2 place)
    {
        var made = new SceneObject(name, parent) { LocalPosition = new Vector3(place, 0), LocalScale = Vector2.Zero };
        var face = Layout.PictureOn(made, "star", Anchor.Center, size);
        face.Object.Name = "face";
        face.KeepsClicks = false;
        StarBurst.Glint(face.Object, size * 0.4f, new Vector2(0.17f, 0.3f) * size);
        return made.Add<LevelStarsFlyControl>(star => star.Clips = made.Add<ClipPlayer>());
    }

    public static void ShowStarPic(int num) => MapScene.instance?.PassedButton?.Get<UILevel>()?.SetStarPic(num);

    public static void AddStar() => MapScene.instance?.AddStarNum();

    public void FlyAni() => Clips.Play("StarFlyAni");

    public void FlyToEndPlay() => Clips.Play("StarFlyToBtn");

    void IHearClips.OnClipCall(string name, string argument)
    {
        if (name == nameof(ShowStarPic))
            ShowStarPic(int.Parse(argument));
        else if (name == nameof(AddStar))
            AddStar();
    }

    static string Landing(int clip, int slot) => $"""
        LevelStarsFly{clip}
          scale face:   0 1, 0.12 1.1, 0.35 0.2
          turn face:    0 0, 0.35 -72
          visible face: 0 on, 0.35 off
          call: 0.35 ShowStarPic {slot}

        """;

    [Clips]
    static string AllClips() => Landing(1, slot: 0) + Landing(2, slot: 1) + Landing(3, slot: 2) + Landing(4, slot: 0) + """
        StarFlyAni
          scale face: 0 1, 0.2 1.3, 0.55 1
          turn face:  steady 0 0, 0.55 -360

        StarFlyToBtn
          scale face: 0 1, 0.06 1.3, 0.2 0
          call: 0.02 AddStar
        """;
}
