/// <summary>Lets the Play button swell once when its window opens, and breathe from then on.</summary>
public sealed class ObjectivesNewButtonEffectControl : Component, IHearClips
{
    public const string Appear = "bigAndSmall";

    const string Family = "prelevel", Breathe = "levellost_2";

    public ClipPlayer buttonAni { get; private set; } = null!;

    public static ObjectivesNewButtonEffectControl On(SceneObject buttons) =>
        buttons.Add<ObjectivesNewButtonEffectControl>(effect => effect.buttonAni = buttons.Add<ClipPlayer>(player => player.Family = Family));

    public void PlayNext() => buttonAni.Play(Breathe);

    public void OnClipCall(string name, string argument)
    {
        if (name == nameof(PlayNext))
            PlayNext();
    }

    [Clips]
    static string Clips() => $"""
        {Family}/{Appear}
          scale: 0 1, 0.25 1, 0.42 1.08, 0.6 0.98, 0.75 1
          call:  0.75 {nameof(PlayNext)}
        {Family}/{Breathe} loops
          scale: 0 1, 0.8 1.035, 1.6 1
        """;
}
