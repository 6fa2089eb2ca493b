/// <summary>Tells the components of its object which variant they are, and shows the objects and the picture of that variant.</summary>
public sealed class ABVersion : Component
{
    const int Unread = -1, UsualVariant = 0;

    public string remotekey { get; set; } = "";

    /// <summary>Read once, when the component wakes, unless it was set before.</summary>
    public int remoteValue { get; set; } = Unread;

    public SpriteSwitch[] spriteSwitch { get; set; } = [];
    public SceneObjectSwitch[] sceneObjectSwitch { get; set; } = [];

    public int getCurrentRemoteValue() => remoteValue;

    public bool IsCurrentRemoteValueOn() => remoteValue == 1;

    protected override void OnWake()
    {
        if (remoteValue == Unread)
            remoteValue = FireBaseABVersion.GetABValue(remotekey);
    }

    protected override void OnEnabled()
    {
        if (!ShowObjects(remoteValue))
            ShowObjects(UsualVariant);
        if (!ShowSprite(remoteValue))
            ShowSprite(UsualVariant);
    }

    bool ShowObjects(int variant)
    {
        var isListed = false;
        foreach (var (value, go) in sceneObjectSwitch)
        {
            go.Alive()?.Active = value == variant;
            isListed |= value == variant;
        }

        return isListed;
    }

    bool ShowSprite(int variant)
    {
        var isListed = false;
        foreach (var (value, sprite) in spriteSwitch)
        {
            if (value != variant)
                continue;
            Get<SpriteView>()?.Sprite = sprite;
            Get<Image>()?.Sprite = sprite;
            isListed = true;
        }

        return isListed;
    }

    public readonly record struct SpriteSwitch(int value, Sprite? sprite);

    public readonly record struct SceneObjectSwitch(int value, SceneObject? go);
}
