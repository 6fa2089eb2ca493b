namespace Zintaro.Platform;

/// <summary>A button that is on or off and shows it with one of two pictures.</summary>
public sealed class Toggle : Button
{
    public event Action<bool>? Changed;

    public Sprite? OnSprite { get; set; }

    public Sprite? OffSprite { get; set; }

    public bool IsOn
    {
        get;
        set
        {
            var changed = field != value;
            field = value;
            Show();
            if (changed)
                Changed?.Invoke(value);
        }
    }

    protected internal override void OnEnabled() => Show();

    protected internal override void OnClicked()
    {
        if (Clickable)
            IsOn = !IsOn;
        base.OnClicked();
    }

    void Show()
    {
        if (Object?.Get<Image>() is { } image)
            image.Sprite = IsOn ? OnSprite : OffSprite;
    }
}
