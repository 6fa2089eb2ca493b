/// <summary>Opens windows in a game that nobody sees. The player's first window then finds its code and its letters ready.</summary>
public static class Rehearsal
{
    /// <summary>The first shows letters of all languages, the second pictures and buttons.</summary>
    static readonly string[] Windows = [LanguageControl.Window, Configure.Out];

    public static void Run()
    {
        using var world = new World();
        Canvas.Create(PopupCreate.MainCanvas);
        foreach (var window in Windows)
            PopupCreate.Instance.OpenPopup(world.Templates.Find(window));
        world.Run(0.5);
        world.Drawing.Draw(new DrawList());
    }
}
