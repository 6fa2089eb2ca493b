namespace ZintaroTools;

/// <summary>Reads all levels again.</summary>
public sealed class WinTransCtrl : EditorDialog
{
    protected override string Title => "Reload all levels";

    protected override void Draw(IDebugGui gui) => CloseButton(gui);
}
