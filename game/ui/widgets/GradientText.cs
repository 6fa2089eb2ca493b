/// <summary>Lets the colour of a text change from the top of its letters to the bottom.</summary>
public sealed class GradientText : Component
{
    public Color topColor { get; set; } = Color.White;

    public Color bottomColor { get; set; } = Color.Black;

    protected override void OnEnabled()
    {
        if (Get<Label>() is { } label)
            label.Lettering = label.Lettering with { Top = topColor, Bottom = bottomColor };
    }
}
