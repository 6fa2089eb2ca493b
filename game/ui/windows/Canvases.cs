/// <summary>The canvases that windows open on, from the lowest to the highest.</summary>
public static class Canvases
{
    public const string Main = PopupCreate.MainCanvas, High = "CanvasH", Overlay = "CanvasO", Highest = "CanvasH2";

    const int HighestOrder = 200;

    static readonly string[] Rising = [Main, High, Overlay, Highest];

    /// <summary>The usual canvas, or a higher one of the four if a new window would lie beneath an open one there.</summary>
    public static Canvas OnTop(Canvas usual) => !Rising.Contains(usual.Object.Name) ? usual : PopupManager.Instance.Open
        .Where(static window => !window.IsClosing)
        .Select(static window => window.Object.Parent?.Get<Canvas>())
        .OfType<Canvas>()
        .Prepend(usual)
        .MaxBy(static canvas => Array.IndexOf(Rising, canvas.Object.Name))!;

    /// <summary>Whether a window stands above all four, as the store's question does. No other comes out on top of it.</summary>
    public static bool IsAboveAll(Popup window) => window.Object.Parent?.Get<Canvas>()?.Order > HighestOrder;

    /// <summary>Makes all four in the scene, and answers the main one.</summary>
    public static Canvas Create()
    {
        var main = Canvas.Create(Main);
        CreateAbove(High, 100);
        CreateAbove(Overlay, 150);
        CreateAbove(Highest, HighestOrder);
        return main;
    }

    static void CreateAbove(string name, int order) => Canvas.Create(name, order).Layer = Layers.UILayer;
}
