using static ZintaroTools.NumberText;

namespace ZintaroTools;

/// <summary>Has all levels read again from the work folder. The controller tells how that went.</summary>
public sealed class WinTransCtrl : EditorDialog
{
    public string levelIndexInput = "1";

    protected override string Title => "Reload all levels";

    protected override void Draw(IDebugGui gui)
    {
        gui.Wrapped("Reads every level file again, with its moves and stars, after changes that were made outside the editor.");
        gui.Wrapped(LevelTool.GetWorkDir(), GuiTone.Quiet);
        gui.Space();
        Field(gui, "Level", ref levelIndexInput, "All levels are read, whichever number stands here", "1 or more");
        if (Confirms(gui, "Reload", Whole(levelIndexInput) >= 1))
            EventSystem.Instance.PushEvent(EventNames.EVENT_TRANS_SUCCESS, Whole(levelIndexInput));
    }
}
