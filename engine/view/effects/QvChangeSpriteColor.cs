namespace VoZurovaRevevo.Triple;

/// <summary>Gives an effect the colour of a jewel.</summary>
public sealed class QvChangeSpriteColor : Component
{
    /// <summary>Shows one of <see cref="pics"/>.</summary>
    public IReadOnlyList<SpriteView> renderArray { get; set; } = [];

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
                renderArray[i].Sprite = pics[(int)color];
        for (var i = 0; i < lights.Count; i++)
            if (lights[i] is ParticleView source)
                source.StartColor = JewelTones.Light(color);
            else
                lights[i].Color = JewelTones.Light(color).WithAlpha(lights[i].Alpha);
    }
}
