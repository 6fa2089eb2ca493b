/// <summary>Knows the windows that are open, the top one last.</summary>
public sealed class PopupManager : Singleton<PopupManager>
{
    readonly List<Popup> popUpList = [];

    public IReadOnlyList<Popup> Open => popUpList;

    public Popup? Top => popUpList.LastOrDefault();

    public void Add(Popup popup)
    {
        var above = Canvases.IsAboveAll(popup) ? -1 : popUpList.FindIndex(static open => !open.IsClosing && Canvases.IsAboveAll(open));
        popUpList.Insert(above < 0 ? popUpList.Count : above, popup);
    }

    public void Remove(Popup popup) => popUpList.Remove(popup);

    public bool NothingIsShowing() => popUpList.Count == 0;

    /// <summary>Does what the back key does to the top window, if that lets it.</summary>
    public void RemoveTopPopup()
    {
        if (Top is not { canBeCloseByEsc: true, IsClosing: false } top)
            return;
        if (top.replaceClose is { } instead)
            instead();
        else
            top.Close(esc: true);
    }
}
