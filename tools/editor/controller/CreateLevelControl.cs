using static ZintaroTools.NumberText;

namespace ZintaroTools;

/// <summary>Asks for the size and the id of a new level.</summary>
public sealed class CreateLevelControl : EditorDialog
{
    /// <summary>Beyond these nothing is asked for. The controller knows which sizes a level can have, and says so.</summary>
    const int MostRows = 19, MostColumns = 11;

    public string rowInput = "9", colInput = "9", idInput = "";

    /// <summary>The id that is proposed.</summary>
    public int insertId
    {
        get;
        set
        {
            field = value;
            idInput = $"{value}";
        }
    } = -1;

    protected override string Title => "New level";

    protected override void Draw(IDebugGui gui)
    {
        Field(gui, "Level", ref idInput, "The number of the new level; its file is named after it", "1 or more");
        Field(gui, "Columns", ref colInput, "The width of the board", $"1 to {GameDefine.CACHE_COL}");
        Field(gui, "Rows", ref rowInput, $"The height of the board; above {GameDefine.MAX_SINGLE_ROW} it scrolls", $"1 to {MostRows}");

        var (row, col, id) = (Whole(rowInput), Whole(colInput), Whole(idInput));
        if (!Confirms(gui, "Create", row is not null && col is not null && id is not null))
            return;
        if (row is >= 1 and <= MostRows && col is >= 1 and <= MostColumns && id >= 1)
            EventSystem.Instance.PushEvent(EventNames.EVENT_LEVELTOOL_CREATELEV, new[] { row.Value, col.Value, id.Value });
        else if (!N_LevelConfig.IsValidSize(col!.Value, row!.Value))
            MsgBoxManager.instance.OpenMsgBox(EditorMessages.BadSize(col.Value, row.Value));
        Close();
    }
}
