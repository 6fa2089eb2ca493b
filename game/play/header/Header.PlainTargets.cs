/// <content>Takes obstacles for the targets. None counts yet.</content>
public sealed partial class Header
{
    public bool puzzleWait { get; set; }

    public bool UpdateTargetNumber(SceneObject item, bool IsLeaves, string ObstacleName, int AddNum, int exValue, float scale, float initialScale, string aniName) => false;

    [Clips]
    static string PlainIntro() => """
        Traget
          scale: 0 1, 1.3 1
        """;
}
