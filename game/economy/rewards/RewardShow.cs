/// <summary>How <see cref="Rewards.Show"/> presents awards, and whom it tells.</summary>
public sealed record RewardShow
{
    /// <summary>The key of a reward window, or of a chest such as <see cref="AwardChestControl.MapChest"/>.</summary>
    public string Template { get; init; } = Configure.Gift;

    public string Canvas { get; init; } = Canvases.High;

    /// <summary>The key of a text that names the kind of award. A chest has none.</summary>
    public string Heading { get; init; } = "";

    /// <summary>Whether a chest hides the banner while it is open.</summary>
    public bool HidesBanner { get; init; }

    /// <summary>The scene that the claim of a reward window starts, if any.</summary>
    public string SceneName { get; init; } = "";

    /// <summary>Gets the window before it is filled, to choose a chest's colour or to show the hand.</summary>
    public Action<SceneObject>? Prepare { get; init; }

    /// <summary>Runs when the player opens a chest.</summary>
    public Action? Opened { get; init; }

    /// <summary>Runs when the player takes the awards. A change of scene skips it.</summary>
    public Action? Claimed { get; init; }

    /// <summary>Runs once, however the show ends.</summary>
    public Action? Closed { get; init; }
}
