/// <summary>Opens one window again and again, as a button of a scene needs it.</summary>
public class PopupOpener : Component
{
    Canvas? m_canvas;

    public Template? popupPrefab { get; set; }

    /// <summary>The window that was opened last.</summary>
    public SceneObject? popup { get; private set; }

    /// <summary>Gives an object an opener for the window with this key.</summary>
    public static PopupOpener On(SceneObject owner, string template) =>
        owner.Add<PopupOpener>(opener => opener.popupPrefab = owner.World.Templates.Find(template));

    /// <summary>The window whose object has this name; it is opened unless there is one.</summary>
    public SceneObject? FindOrOpen(string name) => World.Scenes.Find(name) ?? OpenPopup();

    /// <inheritdoc cref="PopupCreate.OpenPopup"/>
    /// <remarks>It keeps to its canvas and leaves that only for "CanvasH" and "CanvasO"; the background goes where the name says.</remarks>
    public virtual SceneObject? OpenPopup(bool openMust = false, string ParentCanvasName = PopupCreate.MainCanvas, bool NotAddBg = false)
    {
        if (!PopupCreate.MayOpen(openMust))
            return null;
        if (m_canvas.Alive() is null || ParentCanvasName is Canvases.High or Canvases.Overlay)
            m_canvas = PopupCreate.Instance.GetCanvas(ParentCanvasName);
        return popup = PopupCreate.Open(popupPrefab, m_canvas, ParentCanvasName, NotAddBg);
    }

    protected override void OnStart() => m_canvas = World.Scenes.Find(PopupCreate.MainCanvas)?.Get<Canvas>();
}
