namespace ZintaroTools;

/// <summary>Asks for the size and the id of a new level.</summary>
public sealed class CreateLevelControl : EditorDialog
{
    public int insertId { get; set; } = -1;

    protected override string Title => "New level";

    protected override void Draw(IDebugGui gui) => CloseButton(gui);
}
