namespace Zintaro.Lives;

/// <summary>Something on the screen that answers the pointer, and what its look promises.</summary>
public sealed class Target(Touchable thing, Vector2 pixel)
{
    public Touchable Thing => thing;

    /// <summary>Where the pointer reaches it.</summary>
    public Vector2 Pixel => pixel;

    public bool IsCross => Picture == "button_close";

    /// <summary>The colour of the next step.</summary>
    public bool IsGreen => Picture == ButtonLook.Green.Picture;

    /// <summary>The colour of giving up.</summary>
    public bool IsRed => Picture == ButtonLook.Red.Picture;

    public bool IsVideo => Shows("video_mark");

    /// <summary>Whether it says that something waits behind it.</summary>
    public bool HasDot => Shows("red_dot") || (Shows("badge") && !IsIn<Popup>());

    public int Coins =>
        thing.Get<PriceButton>() is { Coin.Object.IsActive: true } tag && int.TryParse(tag.Price.Text, out var price) ? price : 0;

    public bool CostsMoney => thing.Get<PriceButton>() is { Coin.Object.IsActive: false, Price: { Object.IsActive: true } price }
        && price.Text.Any(char.IsDigit);

    public bool IsFree => Coins == 0 && !CostsMoney && !IsVideo;

    string? Picture => thing.Get<Image>()?.Sprite?.Name;

    public bool IsIn<T>() where T : class => thing.Object.GetAbove<T>() is not null;

    public override string ToString()
    {
        var texts = thing is Button ? thing.Object.GetAllBelow<Label>().Take(2).Select(static label => $" \"{label.Text}\"") : [];
        var window = thing.Object.GetAbove<Popup>() is { } popup ? $" in {Sight.NameOf(popup)}" : "";
        var look = thing is Button ? Picture ?? thing.Object.Name : thing.GetType().Name;
        return $"{look}{string.Concat(texts)}{window}".ReplaceLineEndings(" ");
    }

    /// <summary>A tile of the map's folder shows the parts of an icon a second time.</summary>
    bool Shows(string picture) => thing is Button && thing.Object.GetAllBelow<TwinView>().Select(static twin => twin.Original).OfType<SceneObject>()
        .Prepend(thing.Object).SelectMany(static part => part.GetAllBelow<Image>()).Any(image => image.Sprite?.Name == picture);
}
