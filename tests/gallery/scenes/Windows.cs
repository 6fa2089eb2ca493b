using Zintaro.Platform;

namespace Zintaro.Gallery;

/// <summary>Any window of the game, by the key of its template.</summary>
static class Windows
{
    public static void Open(World world, string template)
    {
        var canvas = Canvas.Create("Canvas").Object;
        Window.Picture(canvas, world.Get<Pictures>().Find("background_play")).Frame.Fill();
        PopupCreate.Instance.OpenPopup(world.Templates.Find(template));
    }
}
