/// <summary>The row of jewels on the loading screen. Each of its five templates moves in a way of its own.</summary>
public static class LoadingJewels
{
    public const string Clip = "loading_jewel";

    /// <summary>The row that the program starts with: its object, and its template.</summary>
    public const string First = "loading_6", FirstKey = Configure.LoadingIcon + "6";

    const int FirstNumber = 6, LastNumber = 10;
    const float Size = 100, Distance = 112, ShadowBelow = 52;

    static readonly string[] Colors = ["red", "yellow", "green", "blue", "pink"];

    /// <summary>The key of one of the templates.</summary>
    public static string Any(Rng random) => Configure.LoadingIcon + random.Range(FirstNumber, LastNumber + 1);

    [Template(FirstKey), Template(Configure.LoadingIcon + "7"), Template(Configure.LoadingIcon + "8")]
    [Template(Configure.LoadingIcon + "9"), Template(Configure.LoadingIcon + "10")]
    static void Furnish(SceneObject made, string key)
    {
        made.Add<Frame>();
        made.Add<ViewGroup>(group => group.KeepsTreeOrder = true);
        made.Add<ClipPlayer>().Family = key[(key.LastIndexOf('/') + 1)..];
        foreach (var (index, color) in Colors.Index())
        {
            var x = (index - Colors.Length / 2) * Distance;
            Layout.PictureOn(made, "loading_shadow", Anchor.Center, 0.7f * Size, new Vector2(x, -ShadowBelow)).Object.ToFirst();
            Layout.PictureOn(made, $"loading_{color}", Anchor.Center, Size, new Vector2(x, 0)).Object.Name = color;
        }
    }

    // A wave, a turn, a beat from the middle, two swaps, and one jewel after the other.
    // The change of scene waits for the clip, so none is longer than 0.6 s.
    [Clips]
    static string Clips() => """
        loading_6/loading_jewel
          offset red:    0 0 0, 0.16 0 60, 0.32 0 0
          offset yellow: 0.07 0 0, 0.23 0 60, 0.39 0 0
          offset green:  0.14 0 0, 0.30 0 60, 0.46 0 0
          offset blue:   0.21 0 0, 0.37 0 60, 0.53 0 0
          offset pink:   0.28 0 0, 0.44 0 60, 0.60 0 0
        loading_7/loading_jewel
          turn red:    0 0, 0.36 -360
          turn yellow: 0.06 0, 0.42 -360
          turn green:  0.12 0, 0.48 -360
          turn blue:   0.18 0, 0.54 -360
          turn pink:   0.24 0, 0.60 -360
        loading_8/loading_jewel
          scale green:  0 1, 0.14 1.4, 0.32 1
          scale yellow: 0.14 1, 0.28 1.3, 0.46 1
          scale blue:   0.14 1, 0.28 1.3, 0.46 1
          scale red:    0.28 1, 0.42 1.2, 0.60 1
          scale pink:   0.28 1, 0.42 1.2, 0.60 1
        loading_9/loading_jewel
          offset red:    0.08 0 0, 0.20 56 54, 0.32 112 0
          offset yellow: 0.08 0 0, 0.32 -112 0
          offset blue:   0.36 0 0, 0.60 112 0
          offset pink:   0.36 0 0, 0.48 -56 54, 0.60 -112 0
        loading_10/loading_jewel
          scale red:    0 0, 0.18 1.2, 0.28 1
          scale yellow: 0.08 0, 0.26 1.2, 0.36 1
          scale green:  0.16 0, 0.34 1.2, 0.44 1
          scale blue:   0.24 0, 0.42 1.2, 0.52 1
          scale pink:   0.32 0, 0.50 1.2, 0.60 1
        """;
}
