namespace ZintaroTools;

/// <summary>The level's rarer settings.</summary>
public sealed class BasicDetailConfigWinCtrl : EditorDialog
{
    public void SetInfo(N_LevBaseConfig config)
    {
    }

    protected override string Title => "More settings";

    protected override void Draw(IDebugGui gui) => CloseButton(gui);
}
