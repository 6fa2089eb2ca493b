/// <summary>A button that turns one of the player's settings on and off, and shows which.</summary>
public abstract class SwitchButton : Component
{
    SpriteSwapper? m_spriteSwapper;

    /// <summary>The key under which the setting is stored.</summary>
    protected abstract string Key { get; }

    public void Toggle()
    {
        var on = !PlayerSwitch.IsOn(Key);
        PlayerSwitch.Set(Key, on);
        Apply(on);
    }

    /// <summary>Changes only the picture; a button calls it together with <see cref="Toggle"/>.</summary>
    public void ToggleSprite() => m_spriteSwapper?.SwapSprite();

    /// <summary>Lets the setting take effect at once.</summary>
    protected abstract void Apply(bool on);

    protected override void OnStart()
    {
        PlayerSwitch.Prepare();
        m_spriteSwapper = Get<SpriteSwapper>();
        if (!PlayerSwitch.IsOn(Key))
            m_spriteSwapper?.SwapSprite();
    }
}
