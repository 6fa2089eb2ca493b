namespace ZintaroTools;

/// <summary>Makes a brush of several elements.</summary>
public sealed class CreateUserdefineCtrl : EditorDialog
{
    public void CreateGridItems(List<int> itemIDs)
    {
    }

    protected override string Title => "New brush";

    protected override void Draw(IDebugGui gui) => CloseButton(gui);
}
