using ZintaroTools;

/// <summary>One of the elements that <see cref="ItemSelectWinCtrl"/> offers.</summary>
public sealed record ItemIconForSel(int id)
{
    public void OnClick() => EventSystem.Instance.PushEvent(EventNames.ITEM_ICON_FOR_SPAWN_CLICKED, id);

    internal void Draw(IDebugGui gui, float size, bool isChosen)
    {
        var name = N_ItemConfigs.Instance.GetItemConfig(id)?.name ?? "";
        if (gui.PictureButton($"{name}##offered {id}", EditorIcons.Of(id), size, isChosen) == GuiClick.Left)
            OnClick();
        gui.Tip(name);
    }
}
