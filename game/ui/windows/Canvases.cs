/// <summary>The canvases that windows open on, from the lowest to the highest.</summary>
public static class Canvases
{
    public const string Main = PopupCreate.MainCanvas, High = "CanvasH", Overlay = "CanvasO", Highest = "CanvasH2";

    /// <summary>The canvas for what a window opens: the usual one would lie beneath a window on the overlay.</summary>
    public static string Above(Popup? window) => window?.ParentCanvasName == Overlay ? Overlay : High;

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
