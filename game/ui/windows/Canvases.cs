/// <summary>The canvases that windows open on, from the lowest to the highest.</summary>
public static class Canvases
{
    public const string Main = PopupCreate.MainCanvas, High = "CanvasH", Overlay = "CanvasO", Highest = "CanvasH2";

    static readonly string[] Rising = [Main, High, Overlay, Highest];

    /// <summary>The usual canvas, or a higher one if a new window would lie beneath an open one there.</summary>
    public static string OnTop(string usual = High) => PopupManager.Instance.Open
        .Where(static window => !window.IsClosing)
        .Select(static window => window.Object.Parent?.Name ?? Main)
        .Prepend(usual)
        .MaxBy(static canvas => Array.IndexOf(Rising, canvas))!;

    /// <summary>Makes all four in the scene, and answers the main one.</summary>
    public static Canvas Create()
    {
        var main = Canvas.Create(Main);
        CreateAbove(High, 100);
        CreateAbove(Overlay, 150);
        CreateAbove(Highest, 200);
        return main;
    }

    static void CreateAbove(string name, int order) => Canvas.Create(name, order).Layer = Layers.UILayer;
}
