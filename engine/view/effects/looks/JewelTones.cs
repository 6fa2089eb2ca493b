namespace VoZurovaRevevo.Triple;

/// <summary>The colours of jewels, for the light and the splinters that they give.</summary>
static class JewelTones
{
    static readonly Color[] Lights = Colors("#FF6A5C", "#8CF06A", "#7CCBFF", "#FFA0DC", "#FFF07A", "#FFC06A");
    static readonly Color[] Bases = Colors("#EE1232", "#18C244", "#1677F6", "#FA45AE", "#FFC80A", "#FF7A06");

    public static Color Light(jewelColor color) => Pick(Lights, color);

    public static Color Base(jewelColor color) => Pick(Bases, color);

    /// <summary>The name of a picture that there is in all colours, marked by {0}, or once for all.</summary>
    public static string Name(string picture, jewelColor color) => picture.Replace("{0}", color.ToString());

    static Color[] Colors(params string[] tones) => Array.ConvertAll(tones, Color.Hex);

    static Color Pick(Color[] tones, jewelColor color) => (uint)color < tones.Length ? tones[(int)color] : Color.White;
}
