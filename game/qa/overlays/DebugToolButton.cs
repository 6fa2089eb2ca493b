namespace Zintaro.Qa;

/// <summary>A round button that switches the testers' tool bar of levels on and off.</summary>
public sealed class DebugToolButton : Component
{
    SpriteSwapper m_spriteSwapper = null!;

    public bool m_on { get; private set; }

    /// <summary>Makes an object a canvas with the button at its right edge.</summary>
    public static void Furnish(SceneObject made)
    {
        const int inFront = 999;
        const float size = 120;
        made.Add<Canvas>().Order = inFront;
        var round = Layout.PictureOn(made, "debug_tools", Anchor.Right, size, new Vector2(-16, 560)).Object;
        var pictures = made.World.Get<Pictures>();
        var swapper = new SpriteSwapper { enabledSprite = pictures.Find("debug_tools"), disabledSprite = pictures.Find("debug_tools_off") };
        round.Add(swapper);
        var button = round.Add<DebugToolButton>();
        Layout.Pressable(round, () =>
        {
            button.Toggle();
            swapper.SwapSprite();
        });
    }

    public void Toggle()
    {
        m_on = !m_on;
        PrefsWrap.SetInt(Configure.string_debugtool, m_on ? 1 : 0);
        Header.current?.FollowDebugSwitch();
    }

    /// <summary>Stores nothing.</summary>
    public void ToggleSprite()
    {
        m_on = !m_on;
        m_spriteSwapper.SwapSprite();
    }

    protected override void OnStart()
    {
        m_spriteSwapper = Get<SpriteSwapper>()!;
        m_on = PrefsWrap.GetInt(Configure.string_debugtool) == 1;
        if (!m_on)
            m_spriteSwapper.SwapSprite();
    }
}
