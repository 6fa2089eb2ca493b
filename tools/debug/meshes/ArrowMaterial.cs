namespace ZintaroTools;

/// <summary>How an arrow is drawn, in shares of its length: u is 1 at its start and 0 at its end.</summary>
/// <param name="textureScale">How often the picture repeats along it.</param>
public sealed class ArrowMaterial(StripView strip, float textureScale)
{
    public float TextureScale => textureScale;

    /// <summary>The share at each end over which it fades.</summary>
    public float FadeLength
    {
        get => strip.Fade / textureScale;
        set => strip.Fade = value * textureScale;
    }

    /// <summary>What has a higher u is hidden.</summary>
    public float HideUVX
    {
        get => 1 - strip.From / textureScale;
        set => strip.From = (1 - value) * textureScale;
    }
}
