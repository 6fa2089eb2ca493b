namespace Zintaro.Content;

/// <summary>One picture to be made from a drawing; each property is a setting of the art list.</summary>
sealed record Picture(string Name, string Drawing)
{
    /// <summary>The page that it shares with others, or <see cref="OwnPage"/>.</summary>
    public string Page { get; init; } = "";

    /// <summary>False for one that is only the model of others, or a part of the editor's icons.</summary>
    public bool IsPacked { get; init; } = true;

    /// <summary>Pixels that a unit of the drawing takes on a screen 1080 wide.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>Units that keep their size when the picture is stretched: left, bottom, right, top.</summary>
    public float[] Border { get; init; } = [0, 0, 0, 0];

    /// <summary>The point on the object's place, in units from the top left corner; the middle when it is empty.</summary>
    public float[] Pivot { get; init; } = [];

    /// <summary>Asks for a copy in each of these colours.</summary>
    public Tint[] Colours { get; init; } = [];

    /// <summary>Asks for a copy without colour; of the copy itself it says that it is one.</summary>
    public bool Gray { get; init; }

    /// <summary>It has no sharp edges, and looks the same when it is drawn larger than it was packed.</summary>
    public bool Soft { get; init; }

    /// <summary>The groups to draw; all when it is empty.</summary>
    public string[] Only { get; init; } = [];

    /// <summary>The groups to leave out.</summary>
    public string[] Without { get; init; } = [];

    /// <summary>The jewel whose colours replace those of the drawing.</summary>
    public Tint? Tint { get; init; }

    public const string OwnPage = "own";

    /// <summary>The drawing's file, as faults name it.</summary>
    public string File => $"content/art/{Drawing}.svg";

    /// <summary>Pictures that are stretched, or alone on their page, keep their empty edges.</summary>
    public bool IsWhole => Page == OwnPage || Border.Any(side => side > 0);

    /// <summary>All that changes the pixels.</summary>
    public string Settings => $"{Scale} {Gray} {IsWhole} {Tint?.Name} {string.Join(',', Only)} {string.Join(',', Without)}";
}
