using static ZintaroTools.NumberText;

namespace ZintaroTools;

/// <summary>Asks of which levels pictures are to be taken, and where they go.</summary>
public sealed class ScreenShotControl : EditorDialog
{
    public string startInput = "1", endInput = "10", outPutDirInput = "";

    protected override string Title => "Pictures of levels";

    protected override float Width => 560;

    protected override void OnWake() => outPutDirInput = Path.Combine(World.Files.DataFolder, "ScreenShots");

    protected override void Draw(IDebugGui gui)
    {
        Field(gui, "First", ref startInput, "The first level of which a picture is taken", "level");
        Field(gui, "Last", ref endInput, "The last level of which a picture is taken", "level");
        gui.TextField("Folder", ref outPutDirInput, IDebugGui.Rest);
        gui.Tip("Where the pictures go");

        var (start, end) = (Whole(startInput), Whole(endInput));
        if (!Confirms(gui, "Start", start is not null && end is not null && outPutDirInput.Length > 0))
            return;
        EventSystem.Instance.PushEvent(EventNames.EVENT_LEVELTOOL_START_SCREENSHOT, start, end, outPutDirInput);
        Close();
    }
}
