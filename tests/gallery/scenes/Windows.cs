using Zintaro.Platform;
using Zintaro.UI;

namespace Zintaro.Gallery;

/// <summary>Any window of the game, by the key of its template.</summary>
static class Windows
{
    public static void Open(World world, string template)
    {
        AddBackground(world);
        PopupCreate.Instance.OpenPopup(world.Templates.Find(template));
    }

    [GalleryScene("message")]
    static void OpenMessage(World world)
    {
        AddBackground(world);
        PopupCreate.Instance.OpenPopupReturnPopUp(world.Templates.Find("msgBoxdlg"))!
            .Get<ErrorShowControl>()!.Set("IDS_MSGBOX_TITLE", "IDS_COMMON_ERRORSHOW_1", "IDS_COMMON_VERSION_UPDATE_WIN_0", () => { });
    }

    [GalleryScene("window")]
    static void OpenLevel(World world) => Open(world, "gallery/Level");

    [GalleryScene("list")]
    static void OpenList(World world) => Open(world, "gallery/List");

    /// <summary>The window of the style sheet, to be compared with it.</summary>
    [Template("gallery/Level")]
    static void FurnishLevel(SceneObject made)
    {
        var window = new WindowLayout(made);
        window.Title("Level 27");
        window.Stars(2);

        var goals = window.Band("Goals").Row(gap: 54);
        goals.Item("jewel_pink", "18");
        goals.Item("jewel_blue", "24");
        goals.Item("crate_1", "12");

        var boosters = window.Band("Boosters").Row(gap: 56);
        boosters.Slot("booster_line_start", "3", window.Close);
        boosters.Slot("booster_windmill_start", "1", window.Close);
        boosters.Slot("booster_double_missile_start", "2", window.Close);

        window.Button("Play", window.Close);
        window.CloseButton();
    }

    [Template("gallery/List")]
    static void FurnishList(SceneObject made)
    {
        var window = new WindowLayout(made);
        window.Title("Ranking");
        var list = window.List(900, MakeRow, (row, index) => row.GetBelow<Label>()!.Text = $"{index + 1}   Player {index + 1}");
        list.Count = 1000;
        window.CloseButton();
    }

    static void MakeRow(SceneObject row)
    {
        var name = Layout.TextOn(row, "", 44, Letterings.OnPaper);
        name.Frame.Fill(left: 50);
        name.Align = Anchor.Left;
    }

    public static Canvas AddBackground(World world)
    {
        var canvas = Canvas.Create("Canvas");
        var view = Parts.Picture(canvas.Object, world.Get<Pictures>().Find("background_play"));
        view.Object.Add<ImageFillScreen>();
        return canvas;
    }
}
