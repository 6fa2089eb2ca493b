namespace Zintaro.Tests;

/// <summary>Uses windows by mouse, by what is written on their buttons.</summary>
static class Presses
{
    /// <summary>Clicks the text of this key, or the object of this name, in the top window or else the scene.</summary>
    public static void Tap(this Launch game, string what)
    {
        var within = PopupManager.Instance.Top?.Object ?? game.World.Scenes.Find(PopupCreate.MainCanvas)!;
        var things = within.GetAllBelow<Frame>().Select(frame => frame.Object);
        game.Click(things.Single(thing => thing.Name == what || thing.Get<LocalizationText>()?.KeyString == what));
        game.World.Run(1);
    }

    /// <summary>The names of the open windows.</summary>
    public static string Windows(this Launch game) =>
        string.Join(' ', game.World.Scenes.FindAll<Popup>().Select(window => window.Object.Name.Replace("(Clone)", "")));

    public static bool Shows(this Launch game, string key) =>
        game.World.Scenes.FindAll<LocalizationText>().Any(text => text.KeyString == key && text.Object.IsActive);

    /// <summary>Collects the links that the game opens from now on.</summary>
    public static List<string> Links(this Launch game)
    {
        var links = new List<string>();
        game.World.Device.LinkOpener = link =>
        {
            links.Add(link.AbsoluteUri);
            return true;
        };
        return links;
    }
}
