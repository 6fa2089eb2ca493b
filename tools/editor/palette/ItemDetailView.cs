namespace ZintaroTools;

/// <summary>What the catalogue says of the element that was picked in the palette.</summary>
public sealed class ItemDetailView
{
    const float IconSize = 64, ValueAt = 92;

    N_ItemConfig? _element;

    public void SetInfo(N_ItemConfig config) => _element = config;

    public void Draw(IDebugGui gui)
    {
        if (_element is not { } element)
            return;
        gui.Picture(EditorIcons.Of(element), IconSize);
        gui.Beside();
        using (gui.Group("Name"))
        {
            gui.Wrapped(element.name);
            gui.Label(element.description, GuiTone.Quiet);
        }

        gui.Rule();
        Line("Id", $"{element.id}");
        Line("Layer", $"{LayerNames.Of(element.dataType)} ({element.dataType})");
        Line("Kind", element.dataType == itemDataType.target ? $"{(TargetType)element.itemType}" : $"{element.itemType}");
        Line("Lev", $"{element.lev}");
        Line("Extra value", $"{element.externdValue}");
        Line("Picture", element.icon);
        Line("Template", element.templateName);
        Line("Icon file", element.iconForEditor);

        void Line(string name, string value)
        {
            gui.Label(name, GuiTone.Quiet);
            gui.Beside(ValueAt);
            gui.Wrapped(value.Length > 0 ? value : "none", value.Length > 0 ? GuiTone.Plain : GuiTone.Quiet);
        }
    }
}
