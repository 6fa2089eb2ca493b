/// <summary>A portrait that moves its mouth while it mumbles.</summary>
public sealed class ExplorerHead : Component
{
    const float SecondsAMouth = 0.08f;

    static readonly float[] TalkTimes = [1.1f, 1.2f, 2.5f, 1.6f, 2];

    public SoundSource audioSource { get; private set; } = null!;
    public Image spriteRenderer { get; private set; } = null!;

    /// <summary>The names of its sounds.</summary>
    public string[] Mumbles { get; set; } = ["mumble0", "mumble1", "mumble2", "mumble3", "mumble4"];

    /// <summary>From the closed mouth to the widest.</summary>
    public Sprite?[] TalkSprites { get; private set; } = [];

    public static ExplorerHead On(SceneObject parent, float size) => Layout.PictureOn(parent, "explorer", Anchor.Center, size).Object
        .Add<ExplorerHead>(head => head.TalkSprites = Array.ConvertAll(["explorer", "explorer_1", "explorer_2", "explorer_3"], static (string name) => PictureNames.Find(name)));

    public void Mumble(int index)
    {
        Idle();
        audioSource.Clip = Mumbles.ElementAtOrDefault(index) is { } sound ? World.Sounds.Clip(sound) : null;
        audioSource.Play();
        if (index >= 0 && index < TalkTimes.Length)
            StartRoutine(_Mumble(TalkTimes[index]));
    }

    public void Idle()
    {
        StopRoutines();
        spriteRenderer.Sprite = TalkSprites[0];
    }

    protected override void OnWake()
    {
        spriteRenderer = Get<Image>()!;
        audioSource = World.Sounds.NewSource();
        audioSource.Volume = SoundManager.current.SoundVolume / 100f;
    }

    protected override void OnDisabled() => audioSource.Stop();

    IEnumerator<Wait> _Mumble(float delay)
    {
        // The widest mouth is shown twice: last on the way there, first on the way back.
        var (end, count) = (Clock.Now + delay, TalkSprites.Length);
        for (var turn = 1; Clock.Now < end; turn = turn % (2 * count - 1) + 1)
        {
            spriteRenderer.Sprite = TalkSprites[turn < count ? turn : 2 * count - 1 - turn];
            yield return Wait.Seconds(SecondsAMouth);
        }

        Idle();
    }
}
