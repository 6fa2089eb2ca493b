/// <summary>Shows one of two pictures, and with each the object that belongs to it.</summary>
public sealed class SpriteSwapper : Component
{
    bool m_swapped = true;

    public Sprite? enabledSprite { get; set; }
    public Sprite? disabledSprite { get; set; }
    public SceneObject? enabledObj { get; set; }
    public SceneObject? disabledObj { get; set; }

    public bool IsEnabled() => m_swapped;

    public void SwapSprite()
    {
        m_swapped = !m_swapped;
        if (Get<Image>() is { } image)
            image.Sprite = m_swapped ? enabledSprite : disabledSprite;
        enabledObj?.Active = m_swapped;
        disabledObj?.Active = !m_swapped;
    }
}
