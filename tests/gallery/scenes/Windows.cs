namespace Zintaro.Gallery;

/// <summary>Any window of the game, by the key of its template.</summary>
static class Windows
{
    public static void Open(World world, string template)
    {
        Backdrop.Canvas();
        PopupCreate.Instance.OpenPopup(world.Templates.Find(template));
    }

    [GalleryScene("message")]
    static void OpenMessage(World world)
    {
        Backdrop.Canvas();
        PopupCreate.Instance.OpenPopupReturnPopUp(world.Templates.Find("msgBoxdlg"))!
            .Get<ErrorShowControl>()!.Set("IDS_MSGBOX_TITLE", "IDS_COMMON_ERRORSHOW_1", "IDS_MSGBOX_OK", () => { });
    }

    public static Canvas AddBackground(World world)
    {
        var canvas = Canvas.Create("Canvas");
        var view = Parts.Picture(canvas.Object, world.Get<Pictures>().Find("background_play"));
        view.Object.Add<ImageFillScreen>();
        return canvas;
    }
}
