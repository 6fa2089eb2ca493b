namespace ZintaroTools;

/// <summary>Starts the search for levels that are alike, and shows how far it is.</summary>
public sealed class SimilarCheckWinCtrl : EditorDialog
{
    protected override string Title => "Similar levels";

    protected override void Draw(IDebugGui gui) => CloseButton(gui);
}
