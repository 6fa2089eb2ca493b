namespace VoZurovaRevevo.Triple;

/// <summary>Shows the picture of a jewel's colour, or of a special kind, by its name.</summary>
public sealed class ChangeSpriteByColor : Component
{
    const int Missile = 5, Line = 6, Bomb = 7;

    public SpriteView? render { get; set; }

    /// <summary>The colours in their order; then a line from below to above, and a bomb.</summary>
    public IReadOnlyList<Sprite?> sprites { get; set; } = [];

    public void ChangeSprite(jewelColor color) => Show((int)color);

    /// <summary>Takes a colour, or "missile", "lineH", "lineV" or "bomb"; what it does not know counts as blue.</summary>
    public void ChangeSprite(string colorStr)
    {
        var (picture, turn) = colorStr switch
        {
            "missile" => (Missile, -45),
            "lineH" => (Line, 90),
            "lineV" => (Line, 0),
            "bomb" => (Bomb, 0),
            _ => (int.MaxValue, 0),
        };
        Object.LocalRotation = picture < sprites.Count ? turn : 0;
        Show(picture < sprites.Count ? picture : (int)GameEnumFunc.colorStrToEnum(colorStr));
    }

    void Show(int picture)
    {
        if (render is not null && (uint)picture < sprites.Count)
            render.Sprite = sprites[picture];
    }
}
