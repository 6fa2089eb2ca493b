/// <summary>Fades all pictures below its object together.</summary>
public sealed class SpriteRenderGroup : Component
{
    public float Alpha
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (Object is not null)
                Show();
        }
    } = 1;

    protected override void OnStart() => Show();

    void Show()
    {
        foreach (var view in Object.GetAllBelow<SpriteView>(alsoSleeping: true))
            view.Color = Color.White.WithAlpha(Alpha);
    }
}
