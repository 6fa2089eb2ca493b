namespace Provane.Adrotator;

/// <summary>What <see cref="MyAdRotator.LogEvent"/> can report.</summary>
public enum GameEvents { Init, GameStart, LevelStart, LevelComplete, LevelFailed, LevelRestart, GameRate }
