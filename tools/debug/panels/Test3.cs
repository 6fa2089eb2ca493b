using Zintaro.Qa;

namespace ZintaroTools;

/// <summary>Shows what becomes of a jewel's clip when the jewel sleeps and wakes.</summary>
public sealed class Test3 : DebugPanel
{
    const float ButtonWidth = 200, ButtonHeight = 50;

    public SceneObject? jewel { get; set; }

    public ClipPlayer? jewelAni { get; set; }

    protected override void Draw(IDebugGui gui)
    {
        using (gui.Disabled(jewelAni is null))
            if (gui.Button("Play Ani", ButtonWidth, ButtonHeight))
                jewelAni?.Play("EffectAction_jewel_A");
        using var disabled = gui.Disabled(jewel is null);
        if (gui.Button("Disable", ButtonWidth, ButtonHeight))
            jewel?.Active = false;
        if (gui.Button("Enable", ButtonWidth, ButtonHeight))
            jewel?.Active = true;
    }
}
