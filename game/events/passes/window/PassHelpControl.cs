using System.Numerics;

/// <summary>Tells in three steps how a pass works. It brings its own dimming, which fades as it leaves.</summary>
public abstract class PassHelpControl : Component
{
    const string CloseClip = "Season_HelpClose";

    public bool closing { get; private set; }

    public ClipPlayer Ani { get; private set; } = null!;

    public void CloseAni()
    {
        if (closing)
            return;
        closing = true;
        AnimPlay.instance.PlayAnim(Ani, CloseClip, () =>
        {
            if (IsDestroyed)
                return;
            OnClosed();
            Object.Destroy();
        });
    }

    /// <param name="item">The picture of what is collected.</param>
    internal void Furnish(SceneObject made, string item)
    {
        made.Add<Frame>().Fill();
        var popup = made.Add<Popup>(window => window.replaceClose = CloseAni);
        new SceneObject("dim", made).Add<Image>(dim => dim.Color = Palette.Dim).Frame.Fill();
        var sheet = new SceneObject("sheet", made).Add<Frame>().Fill().Object;
        var window = new WindowLayout(new SceneObject("panel", sheet), popup);
        window.Spacing(gap: 24, above: 164, below: 70);
        window.Title("IDS_PASS_HELP");
        Step(window, item, "IDS_PASS_HELP_COLLECT");
        Step(window, "chest_closed", "IDS_PASS_HELP_CLAIM");
        Step(window, "pass_chest_gold", "IDS_PASS_HELP_VIP");
        window.Text("IDS_PASS_HELP_END", 36, Lettering.Plain(Palette.FaintInk));
        window.Button("IDS_MSGBOX_OK", CloseAni);
        window.CloseButton(CloseAni);
        Ani = made.Add<ClipPlayer>();
        made.Add(this);
    }

    protected virtual void OnClosed()
    {
    }

    static void Step(Layout window, string picture, string text)
    {
        const float pictureSize = 150, gap = 30;
        var band = window.Band();
        band.Object.Get<Column>()!.Padding = new Vector4(40, 24, 40, 24);
        var line = band.Row(gap, Anchor.Left);
        line.Object.Get<Row>()!.Least = new Vector2(band.Width, 0);
        line.Picture(picture, pictureSize);
        var label = line.Text(text, 42);
        (label.LongestLine, label.Align) = (band.Width - pictureSize - gap, Anchor.Left);
    }

    [Clips]
    static string Clips() => """
        Season_HelpClose
          scale sheet: 0 1, 0.06 1.03, 0.22 0
          alpha dim:   steady 0 0.55, 0.22 0
        """;
}
