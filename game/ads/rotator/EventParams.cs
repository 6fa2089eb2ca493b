namespace Provane.Adrotator;

/// <summary>What the number of a <see cref="GameEvents"/> report means.</summary>
public enum EventParams { Version, Level, LevelUp }
