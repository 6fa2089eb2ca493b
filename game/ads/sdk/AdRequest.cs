namespace Provane.Adrotator;

/// <summary>What a load tells about the player: nothing.</summary>
public readonly record struct AdRequest;
