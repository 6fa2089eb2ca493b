namespace ZintaroTools;

/// <summary>Shows the open dialogs in the order of their opening, and a message box over all of them.</summary>
public sealed class DialogHost : Component
{
    readonly List<EditorDialog> _open = [];

    public static DialogHost Instance
    {
        get
        {
            if (World.Current.Find<DialogHost>().Alive() is not { } host)
                World.Current.Set(host = new SceneObject(nameof(DialogHost)).Add<DialogHost>());
            return host;
        }
    }

    /// <summary>The open dialog of that kind, or null.</summary>
    public T? Find<T>() where T : EditorDialog => _open.OfType<T>().FirstOrDefault(dialog => !dialog.IsDestroyed);

    /// <summary>Opens a dialog. One of its kind that is open goes, and its hook is not called.</summary>
    public T Open<T>() where T : EditorDialog, new()
    {
        Find<T>()?.Object.Destroy();
        var window = new SceneObject(typeof(T).Name);
        window.SetParent(Object, keepWorldPlace: false);
        var dialog = window.Add<T>();
        var box = _open.FindIndex(open => open is WinMsgBoxCtrl);
        _open.Insert(box < 0 ? _open.Count : box, dialog);
        return dialog;
    }

    protected override void OnGui(IDebugGui gui)
    {
        _open.RemoveAll(dialog => dialog.IsDestroyed);
        // What a dialog opens is shown from the next frame on.
        foreach (var dialog in _open.ToArray())
            if (!dialog.IsDestroyed)
                dialog.Show(gui);
    }
}
