/// <summary>Runs what the game will run next, in a world that nobody sees and that stores nothing: the code is then ready.</summary>
public static class Rehearsal
{
    /// <summary>The first shows letters of all languages, the second pictures and buttons.</summary>
    static readonly string[] Windows = [LanguageControl.Window, Configure.Out];

    /// <summary>Most of the time that tables and the player's data take to read goes into running that code for the first time.</summary>
    public static void ReadTables()
    {
        using var world = new World();
        StartUp.Prepare();
    }

    /// <summary>The first picture asks for a template and a clip, and so for those of all classes.</summary>
    public static void ShowLoading()
    {
        using var world = new World();
        LoadingImageControl.ShowOn(Canvas.Create(PopupCreate.MainCanvas));
        world.Step();
        world.Drawing.Draw(new DrawList());
    }

    /// <summary>Without it the first window of the game would hold up the picture for several frames.</summary>
    public static void OpenWindows()
    {
        using var world = new World();
        Canvas.Create(PopupCreate.MainCanvas);
        foreach (var window in Windows)
            PopupCreate.Instance.OpenPopup(world.Templates.Find(window));
        world.Run(0.5);
        world.Drawing.Draw(new DrawList());
    }
}
