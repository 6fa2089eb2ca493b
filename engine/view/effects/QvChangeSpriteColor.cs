namespace VoZurovaRevevo.Triple;

/// <summary>Gives an effect the colour of a jewel.</summary>
public sealed class QvChangeSpriteColor : Component
{
    /// <summary>Pictures and sparks that show one of <see cref="pics"/>.</summary>
    public IReadOnlyList<View> renderArray { get; set; } = [];

    /// <summary>The picture for each colour.</summary>
    public IReadOnlyList<Sprite?> pics { get; set; } = [];

    /// <summary>Light that only takes the tone.</summary>
    public IReadOnlyList<View> lights { get; set; } = [];

    /// <summary>Takes a colour by its name; any other name counts as blue.</summary>
    public void ChagnePic(string colorStr)
    {
        var color = GameEnumFunc.colorStrToEnum(colorStr);
        if ((int)color < pics.Count)
            for (var i = 0; i < renderArray.Count; i++)
                if (renderArray[i] is ParticleView sparks)
                    sparks.Sprite = pics[(int)color];
                else if (renderArray[i] is SpriteView picture)
                    picture.Sprite = pics[(int)color];
        for (var i = 0; i < lights.Count; i++)
            if (lights[i] is ParticleView source)
                source.StartColor = Tone(source.Style.Blend, color);
            else if (lights[i] is SpriteView picture)
                picture.Color = Tone(picture.Blend, color).WithAlpha(picture.Alpha);
    }

    /// <summary>Light is brighter than a jewel, and paint is as strong.</summary>
    static Color Tone(Blend blend, GameEnum.jewelColor color) => blend == Blend.Additive ? JewelTones.Light(color) : JewelTones.Base(color);
}
