namespace Zintaro.Platform;

/// <summary>The layers of the picture. A layer hides all that come before it in <see cref="BackToFront"/>.</summary>
public static class Layers
{
    public const string GameBoard = "GameBoard";
    public const string Default = "Default";
    public const string Cage = "Cage";
    public const string Ghost = "Ghost";
    public const string Effect = "Effect";
    public const string UI = "UI";
    public const string UILayer = "UILayer";

    public static readonly IReadOnlyList<string> BackToFront = [GameBoard, Default, Cage, Ghost, Effect, UI, UILayer];

    internal static readonly int DefaultIndex = IndexOf(Default);

    internal static int IndexOf(string name)
    {
        for (var i = 0; i < BackToFront.Count; i++)
            if (BackToFront[i] == name)
                return i;
        return -1;
    }
}
