namespace ZintaroEngine;

/// <summary>Shows the picture that belongs to a jewel's colour.</summary>
public sealed class ChangeSpriteColor : Component
{
    public SpriteView[] renderArray { get; set; } = [];

    /// <summary>One picture a colour, in the order of <see cref="GameEnum.jewelColor"/>.</summary>
    public Sprite?[] pics { get; set; } = [];

    public void ChagnePic(string colorName)
    {
        var color = (int)GameEnumFunc.colorStrToEnum(colorName);
        if (color >= pics.Length)
            return;
        foreach (var view in renderArray)
            view.Sprite = pics[color];
    }
}
