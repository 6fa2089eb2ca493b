using Zintaro.UI;

namespace Zintaro.Gallery;

/// <summary>Two windows that the game does not have, made of the words of the layout alone.</summary>
static class SampleWindows
{
    [GalleryScene("window")]
    static void OpenLevel(World world) => Windows.Open(world, "gallery/Level");

    [GalleryScene("list")]
    static void OpenList(World world) => Windows.Open(world, "gallery/List");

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
}
