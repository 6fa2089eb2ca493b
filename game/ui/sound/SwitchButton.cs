/// <summary>A button that turns one of the player's settings on and off, and shows which.</summary>
public abstract class SwitchButton : Component
{
    SpriteSwapper? m_spriteSwapper;
    bool m_on;

    /// <summary>The key under which the setting is stored.</summary>
    protected abstract string Key { get; }

    public void Toggle()
    {
        m_on = !m_on;
        PlayerSwitch.Set(Key, m_on);
        Apply(m_on);
    }

    public void ToggleSprite()
    {
        m_on = !m_on;
        m_spriteSwapper?.SwapSprite();
    }

    /// <summary>Lets the setting take effect at once.</summary>
    protected abstract void Apply(bool on);

    protected override void OnStart()
    {
        PlayerSwitch.Prepare();
        m_spriteSwapper = Get<SpriteSwapper>();
        m_on = PlayerSwitch.IsOn(Key);
        if (!m_on)
            m_spriteSwapper?.SwapSprite();
    }
}
