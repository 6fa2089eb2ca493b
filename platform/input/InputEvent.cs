namespace Zintaro.Platform;

/// <summary>One thing that the player's hands did, in the order in which it came.</summary>
readonly record struct InputEvent(InputKind Kind, Vector2 Position = default, int Number = 0, string Text = "");
