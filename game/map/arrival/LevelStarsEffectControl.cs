/// <summary>The stars of a win on their way to the level's button, and from there to their counter.</summary>
public sealed partial class LevelStarsEffectControl : Component
{
    public float StarLevel { get; set; } = 3;

    public void PlayAniFly(int starLev) => StarLevel = starLev;
}
