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
        var stars = window.Row(gap: 0, Anchor.Bottom);
        for (var i = 0; i < 3; i++)
        {
            var star = stars.Picture(i < 2 ? "star" : "star_empty", i == 1 ? 214 : 172);
            star.Object.LocalRotation = (1 - i) * 10;
        }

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
        var name = Layout.TextOn(row, "", 44, Lettering.Plain(Layout.Ink));
        name.Frame.Fill(left: 50);
        name.Align = Anchor.Left;
    }

    static void AddBackground(World world)
    {
        var view = Parts.Picture(Canvas.Create("Canvas").Object, world.Get<Pictures>().Find("background_play"));
        view.Object.Add<ImageFillScreen>();
    }
}
