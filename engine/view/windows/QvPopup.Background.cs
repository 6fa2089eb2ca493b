namespace VoZurovaRevevo.Triple;

/// <content>What covers the scene behind the window, and keeps clicks from it.</content>
public partial class QvPopup
{
    const float DimTime = 0.3f, ClearTime = 0.2f;

    /// <summary>The time in which a window comes to cover its backdrop, and that in which it begins to leave it.</summary>
    const float CoverTime = 0.3f, BareTime = 0.07f;

    Image? _backdrop;

    public Color backgroundColor { get; set; } = new(10 / 255f, 10 / 255f, 10 / 255f, 0.6f);

    /// <summary>For a window that leaves little of the scene in view: all but the scene's backdrop fades, and is not drawn.</summary>
    public bool HidesScene { get; set; }

    /// <summary>For a window with <see cref="HidesScene"/> that leaves more in view: what the scene stands on stays there, with all that belongs to it.</summary>
    public bool KeepsGround { get; set; }

    /// <summary>Fills the screen behind a window that covers it. The window hides it, but a wide screen goes on with it at the sides.</summary>
    public Sprite? Backdrop
    {
        get;
        set
        {
            field = value;
            AddBackdrop();
        }
    }

    /// <summary>The background, as long as the window is there.</summary>
    public SceneObject? m_background { get; private set; }

    /// <summary>Fades the dimming out or in again, as fast as that of another window comes, so that two never add up.</summary>
    public void Dim(bool dims)
    {
        if (IsClosing || m_background.Alive() is not { } background)
            return;
        background.StopTweens();
        background.Get<Image>()!.FadeTo(dims ? backgroundColor.A : 0, dims ? ClearTime : DimTime);
    }

    void AddBackground()
    {
        if (World.Scenes.Find(ParentCanvasName) is not { } canvas)
            return;

        m_background = new SceneObject("PopupBackground", canvas);
        if (HidesScene)
            m_background.Add<CurtainView>(curtain =>
            {
                curtain.Alpha = 0;
                curtain.KeepsGround = KeepsGround;
            }).FadeTo(1, DimTime);
        var dim = m_background.Add<Image>();
        dim.Frame.Fill();
        dim.Color = backgroundColor.WithAlpha(0);
        dim.FadeTo(backgroundColor.A, DimTime);
        m_background.SiblingIndex = Object.SiblingIndex;
        AddBackdrop();
    }

    void AddBackdrop()
    {
        if (Backdrop is null || m_background.Alive() is not { } background)
            return;
        _backdrop = new SceneObject("backdrop", background).Add<Image>();
        _backdrop.Sprite = Backdrop;
        _backdrop.Alpha = 0;
        _backdrop.Frame.Fill();
        _backdrop.FadeTo(1, DimTime).Delay(CoverTime);
    }

    void ClearBackground()
    {
        m_background.Alive()?.Get<CurtainView>()?.FadeTo(0, ClearTime);
        m_background.Alive()?.Get<Image>()?.FadeTo(0, ClearTime);
        _backdrop.Alive()?.FadeTo(0, BareTime);
    }

    void ShowBackground(bool shown)
    {
        if (m_background.Alive() is { } background)
            background.Active = shown;
    }
}
