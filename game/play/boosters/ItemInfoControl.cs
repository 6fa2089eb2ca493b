/// <summary>A bubble that pops up over a booster's icon, or hangs below it, says a sentence about it and goes again.</summary>
public sealed class ItemInfoControl : Component
{
    /// <summary>Where its object stands, from the middle of an icon.</summary>
    public static readonly Vector3 FromIcon = new(0.05f, 1.5f, 0);

    const string Clip = "ItemInfo";

    /// <summary>How far the tip of the tail is from the bubble's side, and how far it reaches below the object's place: to the icon's upper or lower edge.</summary>
    const float TailInset = 78, TailDrop = 84, HangingTailDrop = 252;

    const float LongestLine = 480;

    SceneObject _side = null!;
    bool _hangs;

    /// <summary>Code sets its text; it follows no key.</summary>
    public LocalizationText Text { get; private set; } = null!;

    /// <summary>Adds a hidden bubble. It takes no room in a row or column that lies in <paramref name="parent"/>, and no clicks.</summary>
    /// <param name="hangs">Whether it hangs below the icon, where a heading or others above it are to stay in sight.</param>
    public static ItemInfoControl On(SceneObject parent, bool hangs = false)
    {
        var made = new SceneObject(Clip, parent) { Active = false };
        var tip = made.Add<ItemInfoControl>(info => info._hangs = hangs);
        made.Add<ClipPlayer>();
        tip._side = new SceneObject("side", new SceneObject("body", made) { LocalPosition = new Vector3(0, -(hangs ? HangingTailDrop : TailDrop), 0) });

        var bubble = Layout.PictureOn(tip._side, "tip_bubble");
        bubble.KeepsClicks = false;
        bubble.Frame.Hold(Anchor.BottomLeft, Vector2.Zero, new Vector2(-TailInset, 0));
        bubble.Object.Add<Column>(static column => column.Padding = new Vector4(48, 63, 48, 33));
        tip.Text = Layout.InTip(bubble.Object, LongestLine).Text("", 42);
        return tip;
    }

    /// <summary>Says something over an icon.</summary>
    public void ShowOver(PropsIcon icon, string text)
    {
        Text.Text = text;
        Object.Active = true;
        Position = icon.Position + FromIcon;
        PlayShow();
    }

    /// <summary>Pops up where it stands, opening towards the middle of the screen.</summary>
    public void PlayShow()
    {
        var mirror = new Vector2(Position.X > World.Drawing.Camera.Seen.Center.X + 0.5f ? -1 : 1, _hangs ? -1 : 1);
        _side.LocalScale = Text.Object.LocalScale = mirror;
        Get<ClipPlayer>()?.Play(Clip, ended: () => Object.Active = false);
    }

    [Clips]
    static string Clips() => """
        ItemInfo
          scale body: 0 0, 0.14 1.08, 0.24 1, 2.4 1, 2.46 1.05, 2.6 0
        """;
}
