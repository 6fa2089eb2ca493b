namespace ZintaroTools;

/// <summary>Offers the kinds of targets.</summary>
public sealed class TargetItemWinCtrl : EditorDialog
{
    protected override bool IsModal => false;

    protected override string Title => "Kinds of targets";

    protected override void Draw(IDebugGui gui) => CloseButton(gui);
}
