using Zintaro.Qa;

namespace ZintaroTools;

/// <summary>Plucks a rope.</summary>
public sealed class DebugTool : DebugPanel
{
    /// <summary>A note; it chooses no clip.</summary>
    string aniName = "";

    public ClipPlayer? ani { get; set; }

    protected override void Draw(IDebugGui gui)
    {
        gui.TextField("Name", ref aniName);
        using (gui.Disabled(ani is null))
            if (gui.Button("play1"))
                ani?.Play("Rope_Top");
    }

    [Clips]
    static string Clips() => """
        Rope_Top
          offset: 0 0 0, 0.08 0 0.18, 0.2 0 -0.1, 0.32 0 0.05, 0.45 0 0
        """;
}
