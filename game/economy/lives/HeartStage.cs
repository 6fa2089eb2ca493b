/// <summary>The top of both shops for lives: a beating heart, and room for texts beside it.</summary>
static class HeartStage
{
    public const string Beat = "heart/Beat";

    const float HeartSize = 210, TextWidth = 520;

    public static (Image Heart, Layout Texts) On(Layout window, string picture)
    {
        var row = window.Stage().Row();
        var heart = row.Picture(picture, HeartSize);
        heart.Object.Playing(Beat);
        var texts = row.Column(gap: 0, TextWidth);
        texts.Object.Get<Column>()!.Least = new Vector2(TextWidth, 0);
        return (heart, texts);
    }

    [Clips]
    static string Clips() => """
        heart/Beat loops
          scale: 0 1, 0.12 1.08, 0.26 1, 0.38 1.05, 0.6 1, 1.6 1
        """;
}
