namespace ZintaroTools;

/// <summary>A row of <see cref="Tool_FilterCtrl"/>: an eye that shows the layer, and its name, which makes it the one that is edited.</summary>
public sealed class Tool_FilterItemCtrl(itemDataType layer, string name)
{
    public itemDataType dataType => layer;

    public string btnText => name;

    public bool show { get; set; } = true;

    /// <summary>Whether the layer can be chosen; the one that is edited can't.</summary>
    public bool selBtn { get; set; } = true;

    internal static void Select(itemDataType layer)
    {
        EventSystem.Instance.PushEvent(EventNames.EVENT_LEVELTOOL_FILTER_ENABLE, layer);
        EventSystem.Instance.PushEvent(EventNames.EVENT_LEVELTOOL_CLEARSEL);
    }

    internal void TellShown() => EventSystem.Instance.PushEvent(EventNames.EVENT_LEVELTOOL_FILTER_SHOW, layer, show);

    internal void Draw(IDebugGui gui, float height)
    {
        if (gui.PictureButton($"Show {name}", PictureNames.Find(show ? "palette_shown" : "palette_hidden"), height) == GuiClick.Left)
        {
            show = !show;
            TellShown();
        }

        gui.Tip(show ? "Hide this layer" : "Show this layer");
        gui.Beside();
        if (gui.Row($"{name}##layer", selected: !selBtn, height: height) == GuiClick.Left && selBtn)
            Select(layer);
        gui.Tip($"{LayerNames.ContentsOf(layer)}\n{(selBtn ? "Click to select and remove in this layer" : "This layer is edited")}");
    }
}
